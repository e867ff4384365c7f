import type { DocumentText, Documents } from '@/locales/documents';
import { defaultLocale, inRegion, languageOf, locale } from '@/locales/common';
import { documentsIn } from '@/locales/common';
import { operator } from '@/config/settings';
import { palettes } from '@/styles/palette';

const colorsOf = ({ app, text, line, selected }: typeof palettes.light) =>
  `--app: ${app}; --text: ${text}; --line: ${line}; --selected: ${selected};`;

/** Sizes follow the width of the phone, so that a page reads without zooming. */
const style = `
  :root { color-scheme: light dark; ${colorsOf(palettes.light)} }
  @media (prefers-color-scheme: dark) { :root { ${colorsOf(palettes.dark)} } }
  body { margin: 0; background: var(--app); color: var(--text); font: clamp(15px, 4.1vw, 19px)/1.5 system-ui, sans-serif; }
  main { max-width: 42em; margin: 0 auto; padding: 1em 1.2em 3em; overflow-wrap: break-word; }
  h1 { font-size: 1.4em; line-height: 1.25; text-align: center; }
  h2 { font-size: 1em; font-weight: bold; margin: 2em 0 0; }
  p { margin: 0.6em 0 0; }
  table { width: 100%; margin-top: 1em; border-collapse: collapse; }
  td { padding: 0.6em; border: 1px solid var(--line); vertical-align: top; }
  td:first-child { width: 36%; background: var(--selected); }
`;

/** A whole page of text that needs nothing from outside. */
const htmlPage = (language: string, title: string, body: string): string =>
  `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${operator.name}: ${title}</title>
<style>${style}</style>
</head>
<body><main dir="auto">
<h1>${title}</h1>
${body}
</main></body>
</html>`;

/** A table with what each line is about in its first column. */
const htmlTable = (rows: Readonly<Record<string, string>>): string =>
  `<table>${Object.entries(rows)
    .map(([label, text]) => `<tr><td>${label}</td><td>${text}</td></tr>`)
    .join('')}</table>`;

/** The document as a page in the person's language, or in English where it has no such text. */
export function documentPage(name: keyof Documents, english: DocumentText): string {
  const shown = locale() ?? defaultLocale;
  const own = documentsIn(shown)?.[name];
  const { title, parts } = own ?? english;
  const body = parts.map(part => (typeof part === 'string' ? part : htmlTable(part))).join('');
  return htmlPage(own ? languageOf(shown) : 'en', title, inRegion(shown, body));
}
