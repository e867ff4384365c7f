import type { Routes, Call } from '../http/routes';
import { notFound } from '../cloud/refusal';

interface Article {
  readonly title: string;
  readonly content: string;
}

/** The help of one kind of device, by the heading that its articles stand under. */
type Sections = Readonly<Record<string, readonly Article[]>>;

const article = (title: string, ...paragraphs: readonly string[]): Article => ({
  title,
  content: paragraphs.map(paragraph => `<p>${paragraph}</p>`).join(''),
});

const watering: Sections = {
  Watering: [
    article(
      'Water a zone now',
      'Open the home screen and press <strong>Water now</strong>.',
      'Choose the zones and how long each of them runs. Watering starts as soon as you press Start.',
    ),
    article(
      'Set up a program',
      'A program waters the zones you choose on the days you choose.',
      '<ol><li>Open Programs.</li><li>Press a free slot.</li><li>Choose days, start times and zones.</li></ol>',
    ),
    article('Pause for rain', 'A rain delay keeps all programs from watering for as long as you say.'),
  ],
  Connection: [
    article(
      'The device is offline',
      'Check that it has power, and that your Wi-Fi works where the device is.',
      'The app still reaches it over Bluetooth when you stand next to it.',
    ),
  ],
};

const floods: Sections = {
  'Flood sensor': [
    article('Find a good place', 'Put the sensor flat on the floor where water would collect first.'),
    article('When it sounds', 'Turn off the water, dry the sensor, and the alarm ends by itself.'),
  ],
};

const sectionsByModel: Readonly<Record<string, Sections>> = {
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

const idOf = (model: string, title: string) => `${model}_${title.toLowerCase().replace(/\W+/g, '_')}`;
const stamp = (id: string) => ({ id, version, url_path: `categories/${id}.json` });
const refs = (model: string, articles: readonly Article[]) =>
  articles.map(({ title }) => ({ id: idOf(model, title), title, categories: [] }));

function masterIndex() {
  const models = Object.entries(sectionsByModel).map(([model, sections]) => {
    const ids = Object.values(sections).flatMap(articles => refs(model, articles).map(ref => ref.id));
    const categories = Object.fromEntries(ids.map(id => [id, stamp(id)]));
    const entry = { id: model, hw_match: model, locale: 'en_US', version, url_path: `indexes/${model}.json` };
    return [model, { ...entry, categories }];
  });
  return Object.fromEntries(models);
}

function index(model: string) {
  const sections = sectionsByModel[model];
  if (!sections) throw notFound();
  const categories = Object.entries(sections).map(([title, articles]) => ({
    title,
    categories: refs(model, articles),
  }));
  return { id: model, version, categories };
}

function category(id: string) {
  const found = Object.entries(sectionsByModel).flatMap(([model, sections]) =>
    Object.values(sections).flatMap(articles => articles.filter(({ title }) => idOf(model, title) === id)),
  )[0];
  if (!found) throw notFound();
  return { id, version, categories: [], items: [{ content_type: 'text/html', content: found.content }] };
}

const nameIn = ({ params }: Call) => (params.file ?? '').replace(/\.json$/, '');

export const helpRoutes: Routes<Call> = {
  'GET /help/master.json': masterIndex,
  'GET /help/indexes/:file': call => index(nameIn(call)),
  'GET /help/categories/:file': call => category(nameIn(call)),
};
