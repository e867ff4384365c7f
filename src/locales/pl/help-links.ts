/*
 * Maps help topics to the Polish link labels that lead to them, phrased as the question a gardener
 * would ask.
 */
import type * as english from '../en/help-links';
import type { TextsOf } from '../languages';

/**
 * The one label that is not a question is 'help-on.which-device'. "Nie mam pewności" avoids the
 * adjective "pewien/pewna", which would force a choice of the reader's gender; keep that
 * neutrality when rewording it.
 */
export const helpLinks: TextsOf<'pl', typeof english.helpLinks> = {
  'help-on.programming': 'Jak działają programy?',
  'help-on.sprinkler-type': 'Jakie mam zraszacze?',
  'help-on.soil-type': 'Jaką mam glebę?',
  'help-on.plant-type': 'Które rośliny wybrać?',
  'help-on.slope-type': 'Jak stromy jest mój ogród?',
  'help-on.sunlight': 'Ile jest tam słońca?',
  'help-on.rainfall': 'Ile deszczu się liczy?',
  'help-on.drought-settings': 'Co zmienia stopień suszy?',
  'help-on.advanced-details': 'Co oznaczają te wartości?',
  'help-on.schedule-adjustments': 'Co mogę dostosować?',
  'help-on.adjust-run-time': 'Jak dobierany jest czas podlewania?',
  'help-on.adjust-interval-days': 'Jak dobierane są dni?',
  'help-on.device-group': 'Co to jest grupa urządzeń?',
  'help-on.device-sharing': 'Jak działa udostępnianie?',
  'help-on.which-device': 'Nie mam pewności',
};
