import * as v from 'valibot';

/** As many lists as one customer can keep. */
export const mostLists = 30;

export const ShoppingListNameSchema = v.object({
  name: v.pipe(
    v.string(),
    v.trim(),
    v.nonEmpty('screen.shopping_lists.validation.name_required'),
    v.minLength(3, 'screen.shopping_lists.validation.min_characteres'),
  ),
});

interface Named {
  id: string;
  name: string;
}

/** Whether another list is called like that. */
export const isNameTaken = (name: string, lists: readonly Named[], ownId?: string) =>
  lists.some((list) => list.id !== ownId && list.name.trim() === name);

interface ProductList {
  id: string;
  items: readonly { modelId: string }[];
}

const holds = ({ items }: ProductList, product: string) => items.some(({ modelId }) => modelId === product);

/** The lists on which all of the products stand already. */
export const listsWith = (lists: readonly ProductList[], products: readonly string[]): string[] =>
  lists
    .filter((list) => products.length > 0 && products.every((product) => holds(list, product)))
    .map(({ id }) => id);

interface Choice {
  /** Which lists were ticked when the customer began to choose. */
  before: readonly string[];
  chosen: readonly string[];
}

/**
 * What to tell the gateway, which puts products on the lists named and takes them off all others: they leave only a
 * list that the customer has unticked. Products that end up on the same lists go together.
 */
export function placementsOf(
  lists: readonly ProductList[],
  products: readonly string[],
  { before, chosen }: Choice,
) {
  const placements = new Map<string, { modelIds: string[]; shoppingListIds: string[] }>();
  for (const product of products) {
    const kept = lists.filter((list) => holds(list, product) && !before.includes(list.id));
    const shoppingListIds = [...new Set([...chosen, ...kept.map(({ id }) => id)])];
    const key = [...shoppingListIds].sort().join();
    const placement = placements.get(key) ?? { modelIds: [], shoppingListIds };
    placement.modelIds.push(product);
    placements.set(key, placement);
  }
  return [...placements.values()];
}
