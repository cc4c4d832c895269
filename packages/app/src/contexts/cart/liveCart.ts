import { timeLimits } from '~/client/requestContext';
import { within } from '~/utils/timeLimit';
import { withTotals, type Wishes } from './applyChanges';
import { CartLoader } from './cartLoader';
import { LineSender, type CartOfLine } from './lineSender';
import type { Cart, CatalogueProduct } from '~/rules/product';
import { isOrderOpen } from '../order/sentOrders';
import type { CartRequests } from './requests';
import { WatchedCart } from './watchedCart';
import { WholeCartChanges } from './wholeCartChanges';

interface Handlers {
  /** `isAtRest`: no change of the customer's is missing in this cart. */
  onFetched: (cart: Cart, isAtRest: boolean) => void;
  onFetchFailed: (error: unknown, isQuiet: boolean) => void;
}

const ignore = () => {};

export const lineIn = (cart: Cart | undefined, productId: string) =>
  cart?.cartItems.find(({ product }) => product.id === productId);

/**
 * One customer's cart in one store, from the login or the choice of the store until they leave. It shows each change at
 * once and brings it to the gateway. A `Cart`, on the other hand, is only data: what the gateway answered.
 */
export class LiveCart extends WatchedCart {
  /** The gateway's latest answer, with what `edit` has changed since. */
  private fetched?: Cart;
  /** What the customer has changed since then, by the product's id. */
  private lines = new Map<string, LineSender>();
  private loader: CartLoader;
  private wholeCart: WholeCartChanges;
  /** How many screens are waiting for `refetch`. */
  private loads = 0;
  private isClosed = false;
  /** The moment, as `CartLoader` counts them, at which the gateway had the cart on which the taps were put. 0: never. */
  private knownAt = 0;
  /** The latest moment at which something other than this run of the app may have changed the gateway's cart. */
  private changedElsewhereAt = 1;
  /** A store was making an order when the latest cart came. It may have emptied that cart since. */
  private wasOrderOpen = false;
  /** Resolves when the customer has decided whether their cart moves to this store. Undefined while no question is open. */
  private moveDecision?: Promise<void>;
  private endMoveDecision = () => {};

  constructor(
    readonly requests: CartRequests,
    private handlers: Handlers,
    previous?: LiveCart,
  ) {
    super();
    // A change that is still on its way to the previous store's cart would take the cart back there.
    const previousAtRest =
      previous && !previous.requests.isSessionOver()
        ? requests.whenOnline().then(() => within(timeLimits.turn, previous.whenAtRest()))
        : undefined;
    this.loader = new CartLoader(
      async (until) => {
        await previousAtRest;
        return requests.fetch(until);
      },
      {
        onAnswer: (cart, askedAt) => this.receive(cart, askedAt),
        onFailure: (error, isQuiet) => requests.isSessionOver() || handlers.onFetchFailed(error, isQuiet),
      },
    );
    this.wholeCart = new WholeCartChanges(requests.whenOnline, this.loader, () => this.loadWhenAtRest());
    void this.refetch();
  }

  /**
   * Changes a product's line. The change shows at once. With `isTap` it is sent when the customer pauses, together with
   * the taps that follow. Resolves when the gateway has answered the line's latest change; fails if it hasn't saved that
   * quantity.
   */
  async changeLine(product: CatalogueProduct, wishes: Wishes, { isTap = false } = {}) {
    if (this.isClosed) return;
    const line = this.lines.get(product.id) ?? new LineSender(product, this.requests, this.cartOfLine);
    this.lines.set(product.id, line);
    const saving = line.want(wishes, isTap);
    this.show();
    try {
      await saving;
    } catch (error) {
      if (!this.requests.isSessionOver()) throw error;
    } finally {
      this.loadWhenAtRest();
    }
  }

  /**
   * Runs a change of more than one line, such as a coupon or a combo, and loads the cart afterwards. Earlier taps are
   * sent before it. Later ones wait for it, but no longer than `longest` milliseconds.
   */
  changeWholeCart<T>(change: () => Promise<T>, longest?: number): Promise<T> {
    const runAfterTaps = async () => {
      await this.whenCartIsHere();
      await this.whenLinesSaved();
      return this.wholeCart.run(change, longest);
    };
    return this.wholeCart.include(runAfterTaps());
  }

  /** Runs the change that moves the customer's cart to this store. What they have tapped here is added afterwards. */
  moveHere<T>(move: () => Promise<T>): Promise<T> {
    return this.wholeCart.include(this.wholeCart.run(move));
  }

  /** Returns the gateway's message. */
  async empty() {
    const lines = [...this.lines.values()];
    for (const line of lines) line.forget();
    this.lines.clear();
    this.edit({ cartItems: [] });
    const emptying = this.wholeCart.run(async () => {
      // a line that is still on its way would be in the emptied cart
      await Promise.all(lines.map(({ sending }) => sending?.catch(ignore)));
      return this.requests.empty();
    });
    return this.wholeCart.include(emptying);
  }

  /** Empties the cart that has become an order. What was tapped on top of it meanwhile begins the next cart. */
  emptyAfterOrder() {
    for (const [id, line] of this.lines) {
      if (line.saving) line.putOn();
      else this.lines.delete(id);
    }
    this.edit({ cartItems: [] });
  }

  /** Shows a change before the cart is loaded again. */
  edit(changes: Partial<Cart>) {
    if (this.fetched) this.fetched = withTotals({ ...this.fetched, ...changes });
    this.show();
  }

  /** Loads the cart for a screen, which shows that it is loading. */
  async refetch(): Promise<Cart | undefined> {
    this.loads++;
    this.show();
    await this.loader.load({ isQuiet: false });
    this.loads--;
    this.show();
    return this.shown.cart;
  }

  /** Loads the cart without a sign on the screen, because it may have been changed elsewhere. */
  refetchQuietly() {
    this.changedElsewhereAt = this.loader.markOutdated();
    this.loadWhenAtRest();
  }

  private get isSaving() {
    return this.savingLines.length > 0;
  }

  get unsavedTaps() {
    const isSent = this.knownAt > 0; // none is sent before the cart has loaded
    return [...this.lines.values()].flatMap((line) => line.unsavedTaps.map((taps) => ({ ...taps, isSent })));
  }

  /** Sends the latest taps now, without waiting for a pause. */
  sendTaps() {
    for (const line of this.lines.values()) line.sendTaps();
  }

  /** Resolves when the gateway has answered every tap. Taps that wait for `moveDecision` don't count. */
  private async whenLinesSaved() {
    do {
      this.sendTaps();
      await Promise.all([
        this.wholeCart.linesMayGo,
        ...this.savingLines.map(({ saving }) => saving?.catch(ignore)),
      ]);
    } while (this.isSaving);
  }

  /** The cart, once the gateway has answered every change and the cart has been loaded again. */
  async whenAtRest() {
    let changes;
    do {
      changes = this.wholeCart.allEnded;
      await this.whenLinesSaved();
      await within(timeLimits.turn, changes);
      await this.loader.loading;
    } while (this.isSaving || changes !== this.wholeCart.allEnded);
    return this.shown.cart;
  }

  /** The cart as the gateway has it this very moment, or nothing if it doesn't answer before the time `until`. */
  async whenConfirmed(until?: number) {
    await this.whenLinesSaved();
    await this.wholeCart.allEnded; // no answer counts while the whole cart is being changed
    return (await this.loader.load({ isQuiet: true, until })) ? this.shown.cart : undefined;
  }

  /**
   * Stops loading and showing the cart. Its last taps are still sent, unless the customer has logged out, or never moved
   * their cart to this store.
   */
  close() {
    this.sendTaps();
    this.isClosed = true;
    this.loader.close();
    if (!this.knownAt) for (const line of this.lines.values()) line.forget();
    this.endMoveDecision();
  }

  private get savingLines() {
    if (this.moveDecision) return [];
    return [...this.lines.values()].filter(({ saving }) => saving);
  }

  private show() {
    if (!this.isClosed) this.update(this.fetched, [...this.lines.values()], this.loads > 0);
  }

  private receive(cart: Cart | undefined, askedAt: number) {
    if (this.mayHaveChanged()) this.putTapsOn(cart, askedAt);
    this.wasOrderOpen = isOrderOpen();
    this.fetched = cart;
    for (const [id, { saving, answeredAt }] of this.lines)
      if (!saving && answeredAt < askedAt) this.lines.delete(id);
    this.show();
    if (cart && !this.isClosed) this.handlers.onFetched(cart, this.lines.size === 0);
  }

  private mayHaveChanged() {
    return this.knownAt < this.changedElsewhereAt || this.wasOrderOpen || isOrderOpen();
  }

  /**
   * Puts what was tapped on another cart, or before the first answer, on top of what the cart holds. If it stands in
   * another store, the customer first has to decide whether it moves here.
   */
  private putTapsOn(cart: Cart | undefined, askedAt: number) {
    if (cart?.changedCartItems?.length && cart.storeId !== this.requests.storeId) {
      this.moveDecision ??= new Promise((resolve) => {
        this.endMoveDecision = resolve;
      });
      return;
    }
    this.knownAt = askedAt;
    for (const [id, line] of this.lines)
      if (!line.sending && line.answeredAt < askedAt) line.putOn(lineIn(cart, id));
    this.moveDecision = undefined;
    this.endMoveDecision();
  }

  /** Resolves when the cart belongs to this store. Fails if the customer has left the store before that. */
  private async whenCartIsHere() {
    if (!this.loader.hasAnswer) await this.loader.loading;
    await this.moveDecision;
    if (this.isClosed && !this.knownAt) throw new Error('cart.left');
  }

  /** Loads the cart if it has changed, and no other change is on its way. */
  private loadWhenAtRest() {
    if (!this.isSaving && !this.wholeCart.isRunning) this.loader.loadIfOutdated();
  }

  private cartOfLine: CartOfLine = {
    whenReady: async () => {
      await this.requests.whenOnline();
      if (!this.loader.hasAnswer) await (this.loader.loading ?? this.loader.load({ isQuiet: true }));
      await this.moveDecision;
      let linesMayGo;
      let isFresh;
      do {
        linesMayGo = this.wholeCart.linesMayGo;
        await linesMayGo;
        isFresh = this.mayHaveChanged();
        if (isFresh) await this.cartOfLine.refetch();
      } while (linesMayGo !== this.wholeCart.linesMayGo); // another change of the whole cart has begun
      if (!this.loader.hasAnswer || this.requests.isSessionOver()) throw new Error('cart.unknown');
      return isFresh;
    },
    fetchedLine: (productId) => lineIn(this.fetched, productId),
    refetch: async () => {
      if (!(await this.loader.load({ isQuiet: true }))) throw new Error('cart.unknown');
    },
    onSettled: (line) => {
      line.answeredAt = this.loader.markOutdated();
      this.show();
    },
  };
}
