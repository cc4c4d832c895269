import * as v from 'valibot';

/** How many lists one customer can have. */
export const maxLists = 30;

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

/** Whether another list already has this name. */
export const isNameTaken = (name: string, lists: readonly Named[], ownId?: string) =>
  lists.some((list) => list.id !== ownId && list.name.trim() === name);

interface ProductList {
  id: string;
  items: readonly { modelId: string }[];
}

const holds = ({ items }: ProductList, product: string) => items.some(({ modelId }) => modelId === product);

/** The ids of the lists that all of the products are on. */
export const listsWith = (lists: readonly ProductList[], products: readonly string[]): string[] =>
  lists
    .filter((list) => products.length > 0 && products.every((product) => holds(list, product)))
    .map(({ id }) => id);

interface Choice {
  /** The lists that were ticked when the customer began to choose. */
  before: readonly string[];
  chosen: readonly string[];
}

/**
 * Prepares the gateway's input after the customer has chosen lists for some products. The gateway takes a product off
 * every list that isn't named, so the input also names the lists that a product was on without being ticked. Products
 * with the same lists are sent together.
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
