import { changeOnce } from '~/client/changeOnce';
import { isNotFound } from '~/client/graphQLErrors';
import type { RequestContext } from '~/client/requestContext';
import type { ListActions, ListSummary } from './types';

/** The requests for one kind of lists. `rename` and `remove` return whether the gateway has made the change. */
interface ListRequests<List extends ListSummary> {
  kind: 'club' | 'shop';
  cached: () => readonly ListSummary[];
  /** Fetches the lists, which updates every screen that shows them. */
  fetch: () => Promise<readonly List[]>;
  /** Returns the new list's id. */
  create: (name: string, context: RequestContext, firstItem: string) => Promise<string | undefined>;
  rename: (list: { id: string; name: string }, context: RequestContext) => Promise<boolean>;
  remove: (id: string, context: RequestContext) => Promise<boolean>;
}

function insist(isDone: unknown, what: string): asserts isDone {
  if (!isDone) throw new Error(`The list was not ${what}`);
}

/** Creates, renames and deletes lists of one kind. Each change is made exactly once, even if its answer gets lost. */
export const listActions = <List extends ListSummary>({
  kind,
  cached,
  fetch,
  ...requests
}: ListRequests<List>): ListActions<List> => ({
  fetch,

  async create(name, firstItem = '') {
    const before = cached().map(({ id }) => id);
    const isNew = (list: ListSummary) => list.name === name && !before.includes(list.id);
    const created = await changeOnce({
      name: `new ${kind} list ${name} ${firstItem}`,
      send: (context) => requests.create(name, context, firstItem),
      find: async () => (await fetch()).find(isNew)?.id,
    });
    insist(created, 'created');
    return created;
  },

  async rename({ id, name }) {
    const isRenamed = await changeOnce({
      name: `list ${id} as ${name}`,
      send: (context) => requests.rename({ id, name }, context),
      find: async () => (await fetch()).some((list) => list.id === id && list.name === name) || undefined,
    });
    insist(isRenamed, 'renamed');
  },

  async remove(id) {
    const isGone = async () => !(await fetch()).some((list) => list.id === id);
    const isRemoved = await changeOnce({
      name: `no list ${id}`,
      send: (context) =>
        requests.remove(id, context).catch((error: unknown) => {
          // an earlier attempt or another phone may have deleted the list
          if (isNotFound(error)) return isGone();
          throw error;
        }),
      find: async () => (await isGone()) || undefined,
    });
    insist(isRemoved, 'deleted');
  },
});
