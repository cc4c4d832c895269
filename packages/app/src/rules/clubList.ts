/** An item that a customer has written on a shopping list of the club. Items have no ids. */
export interface WrittenItem {
  name: string;
  checked: boolean;
}

type Items = readonly WrittenItem[];

/** An edit of the list on the screen, which can be repeated on the gateway's list if that has changed meanwhile. */
export interface ListEdit {
  /** The item's name. */
  name: string;
  change: (items: Items) => WrittenItem[];
  /** Whether a list has the change already. It may have been saved although the gateway's answer got lost. */
  isIn: (items: Items) => boolean;
  /** Whether the change can be made on a list. A gateway may leave items out, and saving that list would delete them. */
  fits: (items: Items) => boolean;
}

/** Identifies an item as the first, second … of its name, because its index changes when others come and go. */
export const placeOf = (items: Items, index: number) => {
  const { name } = items[index];
  return { name, nth: namesakes(items.slice(0, index), name).length };
};

const namesakes = (items: Items, name: string) => items.filter((item) => item.name === name);

/** Changes one item of the list, or deletes it if `change` returns []. An item that is gone changes nothing. */
function withItem(
  items: Items,
  { name, nth }: ReturnType<typeof placeOf>,
  change: (item: WrittenItem) => WrittenItem | [],
): WrittenItem[] {
  let before = 0;
  return items.flatMap((item) => (item.name === name && before++ === nth ? change(item) : item));
}

export function tickItem(items: Items, index: number, checked: boolean): ListEdit {
  const place = placeOf(items, index);
  return {
    name: place.name,
    change: (list) => withItem(list, place, (item) => ({ ...item, checked })),
    isIn: (list) => (namesakes(list, place.name)[place.nth]?.checked ?? checked) === checked,
    fits: (list) => namesakes(list, place.name).length > place.nth,
  };
}

export function deleteItem(items: Items, index: number): ListEdit {
  const place = placeOf(items, index);
  const left = namesakes(items, place.name).length - 1;
  return {
    name: place.name,
    change: (list) => withItem(list, place, () => []),
    isIn: (list) => namesakes(list, place.name).length <= left,
    fits: (list) => namesakes(list, place.name).length > place.nth,
  };
}

export function addItem(items: Items, name: string): ListEdit {
  const count = namesakes(items, name).length + 1;
  return {
    name,
    change: (list) => [...list, { name, checked: false }],
    isIn: (list) => namesakes(list, name).length >= count,
    fits: (list) => list.length > 0,
  };
}
