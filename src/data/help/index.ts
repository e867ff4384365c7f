import type { HelpItem, HelpSection } from '@/schema/help';
import { fetch, findHelp } from '@/data/fetch';
import { loadHelpCategory, loadHelpIndex, read, write } from '@/db/core';

export { type HelpDeviceModel, deviceHelpModel, helpDeviceModels, helpModelOf } from './models';

/** Shows the kept pages for that kind of device at once, and brings them up to date, also for who reads on. */
export async function openHelp(hwMatch: string): Promise<void> {
  write('forms.help.hw_match', hwMatch);
  const kept = findHelp(hwMatch);
  if (kept !== undefined) loadHelpIndex(kept.id);
  write('forms.help.loading?', true);
  await fetch('help-content', { hw_match: hwMatch });
  if (read('forms.help.hw_match') === hwMatch) write('forms.help.loading?', false);
}

export const readHelpSections = (hwMatch: string): readonly HelpSection[] =>
  read(['records', 'help_indexes', findHelp(hwMatch)?.id ?? ''])?.categories ?? [];

/** Takes the pages from where the phone keeps them, unless they are at hand. */
export function openHelpCategory(id: string): void {
  if (read(['records', 'help_categories', id]) === undefined) loadHelpCategory(id);
}

/** Where the pages about one thing come from: their links lead on from there. */
export function addressOfHelp(categoryId: string): string {
  const indexes = Object.values(read('records.master_help_index', {}));
  const [file] = indexes.flatMap(({ categories }) => categories?.[categoryId] ?? []);
  return `${read('config.help-content-url', '')}/${file?.url_path ?? ''}`;
}

/** How an item is to be shown; one that is neither a text nor a document can't be. */
export function readHelpItem({ content_type, content, url, url_path }: HelpItem = {}):
  | { readonly html: string }
  | { readonly uri: string }
  | undefined {
  if (content_type === 'text/html' && content !== undefined) return { html: content };
  const uri = [url, url_path].find(address => (address ?? '') !== '');
  return content_type === 'application/pdf' && uri !== undefined ? { uri } : undefined;
}
