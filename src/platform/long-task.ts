/** Work that goes on while people look elsewhere, as they see it from there. */
export interface LongTask {
  readonly title: string;
  readonly text: string;
  /** Nothing while nobody can say how far it is. */
  readonly percent?: number | undefined;
}

/** What the browser's tab says of the task, and what it would say without. */
let shown: string | undefined;
let usual = '';

function show({ title, text, percent }: LongTask): void {
  // People may have gone to another screen, which gave the tab its name.
  if (document.title !== shown) usual = document.title;
  shown = percent === undefined ? title : `${percent}% · ${text}`;
  document.title = shown;
}

/**
 * Asks the phone to let the app run on when it is put away, and shows how the work goes. A browser shows that on its
 * tab. A new task takes the place of the last.
 */
export async function startLongTask(task: LongTask): Promise<void> {
  if (typeof document !== 'undefined') show(task);
}

export async function updateLongTask(task: LongTask): Promise<void> {
  if (shown !== undefined) show(task);
}

export async function stopLongTask(): Promise<void> {
  if (shown !== undefined && document.title === shown) document.title = usual;
  shown = undefined;
}
