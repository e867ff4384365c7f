type Table<Value> = Readonly<Record<string, Value>>;

/**
 * Looks an entry up in tables, one after the other. A table is opened, and its file runs, only when none before it has
 * the entry: so the tables of what people see first stand first, and new ones at the end cost a start nothing.
 */
export function lookUpIn<Value>(
  tables: readonly (() => Table<Value>)[],
): (name: string) => Value | undefined {
  const found = new Map<string, Value | undefined>();
  return name => {
    if (!found.has(name)) found.set(name, tables.find(open => Object.hasOwn(open(), name))?.()[name]);
    return found.get(name);
  };
}

/** The names of all entries of such a list of tables. */
export type NameIn<Tables extends readonly (() => object)[]> = {
  [Place in keyof Tables]: Tables[Place] extends () => infer Entries ? keyof Entries & string : never;
}[number];
