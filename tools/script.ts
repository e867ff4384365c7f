import { buildSync } from 'esbuild';

/** The file and all that it uses as one text, for a world that knows no modules. What it exports goes by the name there. */
export function scriptOf(file: string, globalName: string): string {
  const [built] = buildSync({
    entryPoints: [file],
    bundle: true,
    write: false,
    format: 'iife',
    globalName,
    define: { 'process.env.NODE_ENV': '"production"', 'process.env': '{}' },
  }).outputFiles;
  return built?.text ?? '';
}
