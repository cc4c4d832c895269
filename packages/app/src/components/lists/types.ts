/** What is shown of a list, the shop's or the club's. */
export interface ListSummary {
  id: string;
  name: string;
  items: readonly unknown[];
}

/** What can be done with the lists of one kind. Each fails unless the gateway says that it is done. */
export interface ListKeeping {
  /** Answers the id. */
  create: (name: string) => Promise<string>;
  rename: (list: { id: string; name: string }) => Promise<void>;
  remove: (id: string) => Promise<void>;
}
