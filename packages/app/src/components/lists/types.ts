/** What is shown of a list, the shop's or the club's. */
export interface ListSummary {
  id: string;
  name: string;
  items: readonly unknown[];
}

/** What can be done with the lists of one kind. Each change fails unless the gateway has it. */
export interface ListKeeping<List extends ListSummary> {
  /** What the gateway holds, for every screen that shows it. */
  fetch: () => Promise<readonly List[]>;
  /** Answers the id. Only the club's lists can begin with an item. */
  create: (name: string, firstItem?: string) => Promise<string>;
  rename: (list: { id: string; name: string }) => Promise<void>;
  remove: (id: string) => Promise<void>;
}
