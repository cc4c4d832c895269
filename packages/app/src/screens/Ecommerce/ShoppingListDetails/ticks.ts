import { client } from '~/client/client';
import { repeatIfUndone } from '~/components/lists/repeatIfUndone';
import { latestShopLists } from '~/components/lists/shopLists';
import { UPDATE_SHOPPING_LIST_ITEMS_MUTATION } from '~/graphql/lists/updateShoppingListItems';
import { TapPause } from '~/utils/tapPause';

/** Milliseconds without a tick after which they leave together. */
const tickPause = 600;
/** An update that got stuck fails after these milliseconds: others wait for it. */
const timeLimit = 20_000;

type Choices = ReadonlyMap<string, boolean>;

/**
 * What a customer ticks on one list, on its way to the gateway. It takes the items of a whole list, of which the screen
 * may know the first pages only: each update is made from what the gateway holds when it leaves.
 */
export class Ticks {
  /** The latest of each product. */
  private chosen = new Map<string, boolean>();
  /** Those that the gateway doesn't have yet: the customer sees them all the same. */
  unsaved: Choices = new Map();
  private watchers = new Set<() => void>();
  private taps = new TapPause(tickPause);
  /** An update hasn't left yet and takes further ticks along. */
  private isWaiting = false;

  constructor(private shoppingListId: string) {}

  /** Tells of every change of `unsaved`, until the answered function is called. */
  watch = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };

  private setUnsaved(unsaved: Choices) {
    this.unsaved = unsaved;
    for (const watcher of this.watchers) watcher();
  }

  /** Answers the list's items as the gateway has saved them, or nothing where the tick leaves with an earlier one. */
  async set(modelId: string, checked: boolean) {
    this.chosen.set(modelId, checked);
    this.setUnsaved(new Map([...this.unsaved, [modelId, checked]]));
    this.taps.prolong();
    if (this.isWaiting) return undefined;
    this.isWaiting = true;
    let sent: Choices | undefined;
    try {
      const saved = await this.update(async () => {
        await this.taps.over;
        this.isWaiting = false;
        return (sent = this.unsaved);
      });
      this.repeatIfUndone([...sent!.keys()]);
      return saved;
    } finally {
      if (!sent) this.isWaiting = false;
      // one that failed is given up: the screen shows what the gateway holds
      const settled = sent ?? this.unsaved;
      this.setUnsaved(new Map([...this.unsaved].filter(([id, tick]) => settled.get(id) !== tick)));
    }
  }

  private repeatIfUndone(modelIds: string[]) {
    let gone: Choices;
    const isGone = async () => {
      const items = await this.latestItems();
      const isLost = (id: string) =>
        !this.unsaved.has(id) &&
        items.some(({ modelId, checked }) => modelId === id && checked !== this.chosen.get(id));
      gone = new Map(modelIds.filter(isLost).map((id) => [id, this.chosen.get(id)!]));
      return gone.size > 0;
    };
    // the customer was told that they are saved
    repeatIfUndone(isGone, () => this.update(async () => gone)).catch(() => {});
  }

  private async latestItems() {
    return (await latestShopLists()).find(({ id }) => id === this.shoppingListId)?.items ?? [];
  }

  private async update(choicesNow: () => Promise<Choices>) {
    const { shoppingListId } = this;
    const variablesNow = async () => {
      const choices = await choicesNow();
      const items = (await this.latestItems()).map(({ modelId, checked }) => ({
        modelId,
        checked: choices.get(modelId) ?? checked,
      }));
      return { shoppingListId, items };
    };
    const { data } = await client.mutate({
      mutation: UPDATE_SHOPPING_LIST_ITEMS_MUTATION,
      variables: { shoppingListId, items: [] },
      context: { timeLimit, variablesNow },
    });
    if (!data?.updateShoppingListItems) throw new Error('The ticks were not saved');
    return data.updateShoppingListItems.items;
  }
}
