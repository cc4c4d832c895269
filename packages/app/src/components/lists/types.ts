/** What the shop's and the club's lists have in common. */
export interface ListSummary {
  id: string;
  name: string;
  items: readonly unknown[];
}

/** The actions on lists of one kind. Each change throws unless the gateway has made it. */
export interface ListActions<List extends ListSummary> {
  /** Fetches the lists, which updates every screen that shows them. */
  fetch: () => Promise<readonly List[]>;
  /** Returns the new list's id. Only club lists can be created with a first item. */
  create: (name: string, firstItem?: string) => Promise<string>;
  rename: (list: { id: string; name: string }) => Promise<void>;
  remove: (id: string) => Promise<void>;
}
