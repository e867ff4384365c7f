import type { User } from '@/schema/records';
import type { World } from '../world';

export const demoPassword = 'green-garden';

/**
 * The owner of the demo garden, someone who just bought the first timer, a neighbour who helps out, someone whose
 * timer has a Wi-Fi of its own, and the keeper of a park who looks after the demo garden, too.
 */
export const people = {
  demo: { id: 'demo', email: 'demo@tavlo.test', first_name: 'Robin', last_name: 'Green' },
  new: { id: 'new', email: 'new@tavlo.test', first_name: 'Sam', last_name: 'Young' },
  neighbour: { id: 'neighbour', email: 'kim@tavlo.test', first_name: 'Kim', last_name: 'Park' },
  keeper: { id: 'keeper', email: 'keeper@tavlo.test', first_name: 'Toni', last_name: 'Wells' },
  grower: { id: 'grower', email: 'lou@tavlo.test', first_name: 'Lou', last_name: 'Stone' },
} satisfies Readonly<Record<string, User>>;

export function seedPeople({ accounts }: World): void {
  for (const { id, ...person } of Object.values(people)) {
    accounts.create({ ...person, password: demoPassword }, id);
  }
}
