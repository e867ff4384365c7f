export type Page = readonly [name: string, params?: { readonly mac_address?: string }];

/** The pages that are open, the one that people see last. */
let open: Page[] = [];

const push = (...page: Page) => void open.push(page);
const navigate = (...page: Page) => {
  const known = open.findIndex(([name]) => name === page[0]);
  if (known !== -1) open = open.slice(0, known);
  push(...page);
};

export const pages = {
  push,
  navigate,
  startOver: (...page: Page) => void (open = [page]),
  goBack: () => open.length > 1 && open.pop() !== undefined,
  top: () => open.at(-1)!,
};

/** Takes the place of `@/lib/navigation`, also for phones that are opened later. */
export const navigation = {
  ...pages,
  replace: navigate,
  pop: pages.goBack,
  popToTop: () => {},
  goToExistingOrPop: navigate,
  stayHere: () => () => true,
  topScreen: () => pages.top()[0],
  screenBelow: () => undefined,
  dispatch: () => {},
};
