import { client } from '~/client/client';
import { timeLimits } from '~/client/requestContext';
import { repeatIfUndone } from '~/components/lists/repeatIfUndone';
import { latestShopLists } from '~/components/lists/shopLists';
import { UPDATE_SHOPPING_LIST_ITEMS_MUTATION } from '~/graphql/lists/updateShoppingListItems';
import { translate } from '~/i18n/translate';
import { AppError } from '~/utils/AppError';
import { TapPause } from '~/utils/tapPause';

/** Milliseconds to wait for further ticks, so that all are sent together. */
const tickPause = 600;

type Choices = ReadonlyMap<string, boolean>;

/**
 * Sends a customer's ticks on one list to the gateway. An update must contain all items of the list, but the screen may
 * have loaded only the first pages. So each update is made from the gateway's list, just before it is sent.
 */
export class Ticks {
  /** The last tick of each product. */
  private chosen = new Map<string, boolean>();
  /** The ticks that the gateway hasn't saved yet. The screen already shows them. */
  unsaved: Choices = new Map();
  private watchers = new Set<() => void>();
  private taps = new TapPause(tickPause);
  /** An update is waiting to be sent, and further ticks can join it. */
  private isWaiting = false;

  constructor(private shoppingListId: string) {}

  /** Calls the watcher whenever `unsaved` changes. Returns a function that stops this. */
  watch = (watcher: () => void) => {
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  };

  private setUnsaved(unsaved: Choices) {
    this.unsaved = unsaved;
    for (const watcher of this.watchers) watcher();
  }

  /** Returns the items as the gateway has saved them, or undefined if the tick is sent together with an earlier one. */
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
      // ticks that couldn't be saved are dropped as well, and the screen shows the gateway's list
      const settled = sent ?? this.unsaved;
      this.setUnsaved(new Map([...this.unsaved].filter(([id, tick]) => settled.get(id) !== tick)));
    }
  }

  private repeatIfUndone(modelIds: string[]) {
    let lostTicks: Choices;
    const hasLostTicks = async () => {
      const items = await this.latestItems();
      const isLost = (id: string) =>
        !this.unsaved.has(id) &&
        items.some(({ modelId, checked }) => modelId === id && checked !== this.chosen.get(id));
      lostTicks = new Map(modelIds.filter(isLost).map((id) => [id, this.chosen.get(id)!]));
      return lostTicks.size > 0;
    };
    // an error stays silent, because the customer has already seen these ticks as saved
    repeatIfUndone(hasLostTicks, () => this.update(async () => lostTicks)).catch(() => {});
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
      // a gateway may leave out the list or its items, and saving that would delete them
      const isListed = (id: string) => items.some(({ modelId }) => modelId === id);
      if (!items.length || ![...choices.keys()].every(isListed))
        throw new AppError(translate('errors.unexpected'));
      return { shoppingListId, items };
    };
    const { data } = await client.mutate({
      mutation: UPDATE_SHOPPING_LIST_ITEMS_MUTATION,
      variables: { shoppingListId, items: [] },
      context: { timeLimit: timeLimits.press, variablesNow },
    });
    if (!data?.updateShoppingListItems) throw new Error('The ticks were not saved');
    return data.updateShoppingListItems.items;
  }
}
