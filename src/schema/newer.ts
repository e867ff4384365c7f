/** One of the words that this app knows, or one that only newer clouds and devices do: whoever looks one up may find nothing. */
export type OrNewer<Known extends string> = Known | (string & Record<never, never>);
