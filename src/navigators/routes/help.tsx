/*
 * Leads from the help page to a device, a category or a single item. The last three routes build
 * an id from their params, so two openings with equal params give equal ids.
 */
import { DeviceHelpScreen } from '@/views/my-tavlo/help/device-help';
import { HelpCategoryScreen } from '@/views/my-tavlo/help/help-category';
import { HelpItemScreen } from '@/views/my-tavlo/help/help-item';
import { HelpScreen } from '@/views/my-tavlo/help/help-screen';
import { SelectHelpDeviceScreen } from '@/views/my-tavlo/help/select-device';
import type { SomeRoutes } from '../route';

/** Answers, pictures and manuals. */
export const helpRoutes = {
  'my-tavlo.help': { title: 'help', screen: () => <HelpScreen /> },
  'my-tavlo.help.select-device': { title: 'help', screen: () => <SelectHelpDeviceScreen /> },
  'my-tavlo.help.device': {
    title: 'help',
    // For a hw_match of 7 the id is 'help-hw-7'.
    getId: ({ hw_match }) => `help-hw-${hw_match}`,
    screen: params => <DeviceHelpScreen {...params} />,
  },
  'my-tavlo.help.category': {
    title: 'help',
    getId: ({ id }) => `help-category-${id}`,
    screen: params => <HelpCategoryScreen {...params} />,
  },
  'my-tavlo.help.help-item': {
    title: 'help',
    // An index is only unique within its category, so both go in: category 4 and index 2 give
    // 'help-item-4-2', and category 5 gives 'help-item-5-2'.
    getId: ({ category_id, index }) => `help-item-${category_id}-${index}`,
    screen: params => <HelpItemScreen {...params} />,
  },
} satisfies SomeRoutes;
