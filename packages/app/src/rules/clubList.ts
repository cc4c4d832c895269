/** What a customer has written on a list. Nothing else identifies it than its place. */
export interface WrittenItem {
  name: string;
  checked: boolean;
}

type Items = readonly WrittenItem[];

/** A change that can be made of the list as it is shown, and later of what the gateway holds. */
export interface ListEdit {
  /** Of the item. */
  name: string;
  change: (items: Items) => WrittenItem[];
  /** Whether a list has it already: an answer may have got lost. */
  isIn: (items: Items) => boolean;
}

/** An item stays the same when others come and go: it is the first, second … of its name. */
export const placeOf = (items: Items, index: number) => {
  const { name } = items[index];
  return { name, nth: namesakes(items.slice(0, index), name).length };
};

const namesakes = (items: Items, name: string) => items.filter((item) => item.name === name);

/** The list with another item in that place, or with none. Where the item is gone, nothing changes. */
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
  };
}

export function deleteItem(items: Items, index: number): ListEdit {
  const place = placeOf(items, index);
  const left = namesakes(items, place.name).length - 1;
  return {
    name: place.name,
    change: (list) => withItem(list, place, () => []),
    isIn: (list) => namesakes(list, place.name).length <= left,
  };
}

export function addItem(items: Items, name: string): ListEdit {
  const count = namesakes(items, name).length + 1;
  return {
    name,
    change: (list) => [...list, { name, checked: false }],
    isIn: (list) => namesakes(list, name).length >= count,
  };
}
