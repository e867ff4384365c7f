import type { HelpCategoryRef } from '@/schema/help';
import { Row } from '@/components/core';
import { navigate } from '@/lib/navigation';

/** Opens a page, or the list of those below it. */
export const HelpCategoryItem = ({ id, title, categories = [] }: HelpCategoryRef) => (
  <Row
    logId={`category-help-item-${title}`}
    title={title}
    onPress={() => {
      if (categories.length > 0) navigate('my-tavlo.help.category', { id });
      else navigate('my-tavlo.help.help-item', { category_id: id, index: 0 });
    }}
  />
);
