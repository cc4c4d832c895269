/** What a customer has written on a list. Nothing else identifies it than its place. */
export interface WrittenItem {
  name: string;
  checked: boolean;
}

/** The place of an item among those of its name: it stays the same item when others come and go. */
export interface ItemPlace {
  name: string;
  nth: number;
}

export const placeOf = (items: readonly WrittenItem[], index: number): ItemPlace => {
  const { name } = items[index];
  return { name, nth: items.slice(0, index).filter((item) => item.name === name).length };
};

/** The list with another item in that place, or with none. Where the item is gone, nothing changes. */
export function withItem<Item extends WrittenItem>(
  items: readonly Item[],
  { name, nth }: ItemPlace,
  change: (item: Item) => Item | null,
): Item[] {
  let before = 0;
  return items.flatMap((item) => {
    if (item.name !== name || before++ !== nth) return item;
    return change(item) ?? [];
  });
}
