/*
 * Lists the entries below one help category. Focus asks for the category, and the list is drawn
 * from its record in the store when that is there.
 */
import { Page, Screen, Section } from '@/components/core';
import { HelpCategoryItem } from './category-item';
import { NotFound } from './not-found';
import type { RouteTable } from '@/schema/routes';
import { openHelpCategory } from '@/data/help';
import { useRead } from '@/db/core';

/** What there is to read about one thing. */
export function HelpCategoryScreen({ id }: RouteTable['my-tavlo.help.category']) {
  // A missing record and an empty one look the same here: NotFound takes over and shows a spinner
  // while help is loading.
  const categories = useRead(['records', 'help_categories', id, 'categories']) ?? [];
  return (
    <Screen focus={() => openHelpCategory(id)}>
      <Page>
        {categories.length === 0 ? (
          <NotFound />
        ) : (
          <Section>
            {categories.map(category => (
              <HelpCategoryItem key={category.id} {...category} />
            ))}
          </Section>
        )}
      </Page>
    </Screen>
  );
}
