/*
 * Reads the help indexes and categories, whose references may hold further references to any
 * depth.
 */
import type {
  HelpCategory,
  HelpCategoryRef,
  HelpFile,
  HelpIndex,
  HelpIndexEntry,
  HelpItem,
  HelpSection,
} from '@/schema/help';
import { type Reader, either, list, mapOf, needed, number, record, text } from './forms';

/** Only whether it is another one counts. */
const version = either<string, number>(text, number);

/**
 * Spread into an index entry and used again for each category file in it.
 */
const file = { id: needed(text), version, url_path: needed(text) };

export const helpIndexEntry = record<HelpIndexEntry>({
  ...file,
  hw_match: needed(text),
  locale: needed(text),
  categories: mapOf(record<HelpFile>(file)),
});

/**
 * The arrow looks up references only while reading. Handing over references.read directly would
 * fail on loading, as that constant is set below.
 */
const reference: Reader<HelpCategoryRef> = record<HelpCategoryRef>({
  id: needed(text),
  title: needed(text),
  categories: { read: (value, flaws) => references.read(value, flaws) },
});
const references = list(reference);

export const helpIndex = record<HelpIndex>({
  id: needed(text),
  version,
  categories: list(record<HelpSection>({ title: needed(text), categories: references })),
});

export const helpCategory = record<HelpCategory>({
  id: needed(text),
  version,
  categories: references,
  items: list(record<HelpItem>({ content_type: text, content: text, url: text, url_path: text })),
});
