/*
 * Holds the help texts and serves them in three steps: a master list of models, an index for one
 * model, and the content of one article. Nothing stores an id: they are worked out from model and
 * title whenever a request comes, and an article is found by working them out again and comparing.
 * The addresses in the master list therefore lead to the other two routes as long as idOf, stamp
 * and nameIn agree.
 */
import { Bytes, type Routes } from '../http/routes';
import type { HelpCategoryRef } from '@/schema/help';
import type { OpenCall } from '../cloud/resources/users';
import { manual } from './manual';
import { notFound } from '../cloud/refusal';

/**
 * An article has pages, articles below it, or neither. The last case is what makes category offer
 * the printed manual.
 */
interface Article {
  readonly title: string;
  /** One page after the other; none where the printed manual stands instead. */
  readonly pages: readonly string[];
  /** What this one only leads to. */
  readonly below?: readonly Article[];
}

/** The help of one kind of device, by the heading that its articles stand under. */
type Sections = Readonly<Record<string, readonly Article[]>>;

const page = (...paragraphs: readonly string[]) => paragraphs.map(text => `<p>${text}</p>`).join('\n');

/**
 * For the common case of a single page; an article with several pages is written out as an object.
 */
const article = (title: string, ...paragraphs: readonly string[]): Article => ({
  title,
  pages: [page(...paragraphs)],
});

/**
 * Several models share this object, and tl1g2 shares its Connection section, so an edit here shows
 * in the help of all of them. A new title also gives the article a new id.
 */
const watering: Sections = {
  Watering: [
    article(
      'Water a zone now',
      'Open Home and tap <strong>Water now</strong>.',
      'Choose your zones and how long each one waters, then tap the yellow button.',
    ),
    {
      title: 'Set up a program',
      pages: [
        page('A program waters the zones you choose on the days you choose.'),
        `<h3>Step by step</h3>
        <ol>
          <li>Open <b>Programs</b>.</li>
          <li>Tap the program you want to plan.</li>
          <li>Choose days, start times and zones.</li>
        </ol>`,
        page('That’s all. You’ll find <a href="/help/topics/programs">more about programs</a> on our page.'),
      ],
    },
    {
      title: 'When the weather changes',
      pages: [],
      below: [
        article(
          'Pause for rain',
          'During a rain delay, none of your programs run. You choose how long it lasts.',
        ),
        article('Before the first frost', 'Shut the water off, and let the pipes run empty.'),
      ],
    },
  ],
  Connection: [
    article(
      'The device is offline',
      'Check that it has power and that your Wi-Fi reaches it.',
      'When you stand next to it, you can still use it with Bluetooth.',
    ),
    { title: 'The printed manual', pages: [] },
  ],
};

const floods: Sections = {
  'Flood sensor': [
    article('Find a good place', 'Lay it flat on the floor, where water would collect first.'),
    article('When it sounds', 'Turn the water off and dry the sensor. Then the alarm stops.'),
  ],
};

const germanWatering: Sections = {
  Bewässern: [
    article('Jetzt eine Zone bewässern', 'Öffne die Startseite und drücke <strong>Jetzt bewässern</strong>.'),
  ],
};

/** By the kind of device; a language other than English stands behind it. */
const sectionsByModel: Readonly<Record<string, Sections>> = {
  rk42_de: germanWatering,
  rk42: watering,
  rk41g2: watering,
  jnv: watering,
  dp41: watering,
  dp52: watering,
  tl1g2: { Connection: watering.Connection ?? [] },
  wd1: floods,
};

/** Changes whenever the texts above do. */
const version = '2024-05-01T00:00:00.000Z';

/**
 * 'Water a zone now' for rk42 becomes rk42_water_a_zone_now. \W knows ASCII letters only, so the
 * German "bewässern" becomes bew_ssern. Two titles of one model that differ just in punctuation
 * would share an id, and category would return the first.
 */
const idOf = (model: string, title: string) => `${model}_${title.toLowerCase().replace(/\W+/g, '_')}`;
const stamp = (id: string) => ({ id, version, url_path: `categories/${id}.json` });
const refs = (model: string, articles: readonly Article[]): readonly HelpCategoryRef[] =>
  articles.map(({ title, below = [] }) => ({
    id: idOf(model, title),
    title,
    categories: refs(model, below),
  }));

/**
 * Flattens the tree, with a parent ahead of what is below it: 'When the weather changes', then
 * 'Pause for rain', then 'Before the first frost'. Without this, nested articles would be missing
 * from the master list and could not be opened.
 */
const withBelow = (articles: readonly Article[]): readonly Article[] =>
  articles.flatMap(one => [one, ...withBelow(one.below ?? [])]);

function masterIndex() {
  const models = Object.entries(sectionsByModel).map(([model, sections]) => {
    const ids = withBelow(Object.values(sections).flat()).map(({ title }) => idOf(model, title));
    const categories = Object.fromEntries(ids.map(id => [id, stamp(id)]));
    // 'rk42_de' gives the hardware rk42 and the language de. A plain 'rk42' leaves the language
    // undefined, which falls to en_US.
    const [hw_match, language] = model.split('_');
    const locale = language === 'de' ? 'de_DE' : 'en_US';
    const entry = { id: model, hw_match, locale, version, url_path: `indexes/${model}.json` };
    return [model, { ...entry, categories }];
  });
  return Object.fromEntries(models);
}

function index(model: string) {
  const sections = sectionsByModel[model];
  if (!sections) throw notFound();
  // Here the tree keeps its shape: refs goes down into the articles below, where the master list
  // has them flat.
  const categories = Object.entries(sections).map(([title, articles]) => ({
    title,
    categories: refs(model, articles),
  }));
  return { id: model, version, categories };
}

function category(id: string, url: string) {
  for (const [model, sections] of Object.entries(sectionsByModel)) {
    const found = withBelow(Object.values(sections).flat()).find(({ title }) => idOf(model, title) === id);
    // The id may belong to a later model, so the refusal waits until the loop has gone through
    // every one.
    if (found === undefined) continue;
    const { pages, below = [] } = found;
    const printed = { content_type: 'application/pdf', url: '', url_path: `${url}/help/manual.pdf` };
    const texts = pages.map(content => ({ content_type: 'text/html', content }));
    // 'The printed manual' has neither pages nor articles below, and gets the PDF. 'When the
    // weather changes' has no pages either, but it leads on to others, so its items stay empty.
    const items = texts.length === 0 && below.length === 0 ? [printed] : texts;
    return { id, version, categories: refs(model, below), items };
  }
  throw notFound();
}

/**
 * Takes off the ending that stamp and masterIndex put on, so 'rk42.json' looks up rk42.
 */
const nameIn = ({ params }: OpenCall) => (params.file ?? '').replace(/\.json$/, '');

export const helpRoutes: Routes<OpenCall> = {
  'GET /help/master.json': masterIndex,
  'GET /help/indexes/:file': call => index(nameIn(call)),
  'GET /help/categories/:file': call => category(nameIn(call), call.world.url),
  'GET /help/manual.pdf': () =>
    new Bytes(manual('Before you begin', 'Shut the water off.'), 'application/pdf'),
};
