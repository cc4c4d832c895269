import { client } from '~/client/client';
import { madeNow } from '~/client/links/variablesNow';
import { latestShopLists } from '~/components/lists/shopLists';
import { UPDATE_SHOPPING_LIST_ITEMS_MUTATION } from '~/graphql/lists/updateShoppingListItems';
import { TapPause } from '~/utils/tapPause';

/** Milliseconds without a tick after which they leave together. */
const tickPause = 600;
/** An update that got stuck is sent again after these milliseconds, or fails: others wait for it. */
const patience = 20_000;

/**
 * What a customer ticks on one list, on its way to the gateway. It takes the items of a whole list, of which the screen
 * may know the first pages only: each update is made from what the gateway holds when it leaves.
 */
export class Ticks {
  private wanted = new Map<string, boolean>();
  private taps = new TapPause(tickPause);
  /** An update hasn't left yet and takes further ticks along. */
  private isWaiting = false;

  constructor(private shoppingListId: string) {}

  /** Answers the list's items as the gateway has saved them, or nothing where the tick leaves with an earlier one. */
  async set(modelId: string, checked: boolean) {
    this.wanted.set(modelId, checked);
    this.taps.prolong();
    if (this.isWaiting) return undefined;
    this.isWaiting = true;
    return this.send(modelId, checked);
  }

  /** The tick that the customer sees, while the gateway doesn't have it yet. */
  of = (modelId: string) => this.wanted.get(modelId);

  private async send(modelId: string, checked: boolean) {
    let sent: Map<string, boolean> | undefined;
    const variablesNow = async () => {
      await this.taps.over;
      this.isWaiting = false;
      const ticks = new Map(this.wanted);
      sent = ticks;
      const list = (await latestShopLists()).find(({ id }) => id === this.shoppingListId);
      return {
        shoppingListId: this.shoppingListId,
        items:
          list?.items.map((item) => ({
            modelId: item.modelId,
            checked: ticks.get(item.modelId) ?? item.checked,
          })) ?? [],
      };
    };
    try {
      const { data } = await client.mutate({
        mutation: UPDATE_SHOPPING_LIST_ITEMS_MUTATION,
        variables: { shoppingListId: this.shoppingListId, items: [{ modelId, checked }] },
        context: { patience, ...madeNow(variablesNow) },
      });
      if (!data?.updateShoppingListItems) throw new Error('The ticks were not saved');
      return data.updateShoppingListItems.items;
    } finally {
      if (!sent) this.isWaiting = false;
      for (const [id, tick] of sent ?? this.wanted) if (this.wanted.get(id) === tick) this.wanted.delete(id);
    }
  }
}
