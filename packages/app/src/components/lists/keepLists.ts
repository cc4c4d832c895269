import { changeOnce } from '~/client/changeOnce';
import { isNotFound } from '~/client/graphQLErrors';
import type { ListKeeping, ListSummary } from './types';

type Context = Record<string, unknown>;

/** How the changes of one kind of lists go out. Each answers whether the gateway has made it. */
interface ListChanges<List extends ListSummary> {
  kind: 'club' | 'shop';
  shown: () => readonly ListSummary[];
  /** What the gateway holds, for every screen that shows it. */
  fetch: () => Promise<readonly List[]>;
  /** Answers the id. */
  create: (name: string, context: Context, firstItem: string) => Promise<string | undefined>;
  rename: (list: { id: string; name: string }, context: Context) => Promise<boolean>;
  remove: (id: string, context: Context) => Promise<boolean>;
}

function insist(isDone: unknown, what: string): asserts isDone {
  if (!isDone) throw new Error(`The list was not ${what}`);
}

/** Each change is made once, also when its answer gets lost. */
export const keepLists = <List extends ListSummary>({
  kind,
  shown,
  fetch,
  ...changes
}: ListChanges<List>): ListKeeping<List> => ({
  fetch,

  async create(name, firstItem = '') {
    const before = shown().map(({ id }) => id);
    const isNew = (list: ListSummary) => list.name === name && !before.includes(list.id);
    const created = await changeOnce({
      name: `new ${kind} list ${name} ${firstItem}`,
      send: (context) => changes.create(name, context, firstItem),
      find: async () => (await fetch()).find(isNew)?.id,
    });
    insist(created, 'created');
    return created;
  },

  async rename({ id, name }) {
    const isRenamed = await changeOnce({
      name: `list ${id} as ${name}`,
      send: (context) => changes.rename({ id, name }, context),
      find: async () => (await fetch()).some((list) => list.id === id && list.name === name) || undefined,
    });
    insist(isRenamed, 'renamed');
  },

  async remove(id) {
    const isGone = async () => !(await fetch()).some((list) => list.id === id);
    const isRemoved = await changeOnce({
      name: `no list ${id}`,
      send: (context) =>
        changes.remove(id, context).catch((error: unknown) => {
          // an attempt before this one, or another phone
          if (isNotFound(error)) return isGone();
          throw error;
        }),
      find: async () => (await isGone()) || undefined,
    });
    insist(isRemoved, 'deleted');
  },
});
