import { within } from '~/utils/within';
import { withTotals, type Wishes } from './applyChanges';
import { CartInquiry } from './cartInquiry';
import { handOverTaps } from './heldTaps';
import { largestQuantity } from '~/rules/largestQuantity';
import { LineQueue } from './lineQueue';
import type { Cart, CatalogueProduct } from '~/rules/product';
import type { CartRequests } from './requests';
import { WatchedCart } from './watchedCart';

interface Reports {
  onFetched: (cart: Cart, isAtRest: boolean) => void;
  onFetchFailed: (error: unknown, isQuiet: boolean) => void;
}

/** A change of the whole cart that got stuck doesn't hold its lines for longer. */
const patience = 10_000;

const ignore = () => {};

/**
 * The cart of one customer in one store, while they are there: what the gateway held when it was last asked, and
 * what the customer has changed since.
 */
export class OpenCart extends WatchedCart {
  private fetched?: Cart;
  private lines = new Map<string, LineQueue>();
  private inquiry: CartInquiry;
  private loads = 0;
  private isClosed = false;

  private wholeChanges = 0;
  /** Settles when every change of the whole cart has ended, also those that wait for the taps before them. */
  private changed: Promise<unknown> = Promise.resolve();
  /** Settles when lines may be sent again. */
  private pause: Promise<unknown> = Promise.resolve();

  constructor(
    readonly requests: CartRequests,
    private reports: Reports,
    former?: OpenCart,
  ) {
    super();
    // What is still on its way to the former store's cart would take the cart back there.
    const isLeft = former && !former.requests.isOver() ? within(patience, former.whenAtRest()) : undefined;
    this.inquiry = new CartInquiry(
      async () => {
        await isLeft;
        return requests.fetch();
      },
      {
        onAnswer: (cart, askedAt) => this.take(cart, askedAt),
        onFailure: (error, isQuiet) => requests.isOver() || reports.onFetchFailed(error, isQuiet),
      },
    );
    void this.refetch();
  }

  /** Settles when the gateway has answered the line's latest change; fails if that quantity wasn't saved. */
  async change(product: CatalogueProduct, wishes: Wishes) {
    if (this.isClosed) return;
    const line = this.lines.get(product.id) ?? new LineQueue(product, this.requests, this.surroundings);
    this.lines.set(product.id, line);
    const saving = line.want(wishes);
    this.show();
    try {
      await saving;
    } catch (error) {
      if (!this.requests.isOver()) throw error;
    } finally {
      this.rest();
    }
  }

  /**
   * Runs a change of more than one line, such as a coupon or a combo: after the taps before it, and with none
   * leaving meanwhile. Then the cart is fetched.
   */
  changeAll<T>(run: () => Promise<T>): Promise<T> {
    return this.note(this.whenSaved().then(() => this.alone(run)));
  }

  /** Answers what the gateway says of it. */
  async empty() {
    const lines = [...this.lines.values()];
    for (const line of lines) line.forget();
    this.lines.clear();
    this.edit({ cartItems: [] });
    const emptying = this.alone(async () => {
      await Promise.all(lines.map(({ sending }) => sending?.catch(ignore)));
      return this.requests.empty();
    });
    return this.note(emptying);
  }

  /** Shows at once what the gateway has just answered about the cart. */
  edit(changes: Partial<Cart>) {
    if (this.fetched) this.fetched = withTotals({ ...this.fetched, ...changes });
    this.show();
  }

  async refetch(): Promise<Cart | undefined> {
    this.loads++;
    this.show();
    await this.inquiry.ask({ isQuiet: false });
    this.loads--;
    this.show();
    return this.shown.cart;
  }

  /** Asks in passing: somebody else may have changed the cart. */
  lookAgain() {
    this.inquiry.outdate();
    this.rest();
  }

  get isSaving() {
    return this.unsaved.length > 0;
  }

  /** Settles when every tap has been answered. */
  async whenSaved() {
    handOverTaps();
    do {
      await Promise.all([this.pause, ...this.unsaved.map(({ saving }) => saving?.catch(ignore))]);
    } while (this.isSaving);
  }

  /** The cart with every change in it, as the gateway has it. */
  async whenAtRest() {
    let changed;
    do {
      changed = this.changed;
      await this.whenSaved();
      await within(patience, changed);
      await this.inquiry.running;
    } while (this.isSaving || changed !== this.changed);
    return this.shown.cart;
  }

  /** Asks and shows nothing more. What has been tapped still goes out, unless the customer has gone. */
  close() {
    handOverTaps();
    this.isClosed = true;
    this.inquiry.close();
    if (!this.inquiry.isAnswered) for (const line of this.lines.values()) line.forget();
  }

  private get unsaved() {
    return [...this.lines.values()].filter(({ saving }) => saving);
  }

  private show() {
    if (!this.isClosed) this.draw(this.fetched, [...this.lines.values()], this.loads > 0);
  }

  private take(cart: Cart | undefined, askedAt: number) {
    if (cart && !this.inquiry.isAnswered) this.addToHeld(cart);
    this.fetched = cart;
    for (const [id, { saving, answeredAt }] of this.lines)
      if (!saving && answeredAt < askedAt) this.lines.delete(id);
    this.show();
    if (cart) this.reports.onFetched(cart, this.lines.size === 0);
  }

  /**
   * What was tapped before the cart was known comes on top of what it holds. It is forgotten where the customer has
   * to decide first whether the cart shall move to this store.
   */
  private addToHeld({ storeId, cartItems, changedCartItems }: Cart) {
    const isElsewhere = storeId !== this.requests.storeId && Boolean(changedCartItems?.length);
    for (const [id, line] of this.lines) {
      const held = cartItems.find(({ product }) => product.id === id);
      const added = line.wishes.amount?.quantity;
      if (isElsewhere) line.forget();
      else if (held && added) {
        const sum = Number((held.quantity + added).toFixed(3));
        const quantity = Math.min(sum, largestQuantity(held.product));
        void line.want({ amount: { quantity, variant: held.variant } });
      }
    }
  }

  /** Once all lines have been answered, failures included, the gateway's cart is the one that counts. */
  private rest() {
    if (!this.isSaving && this.wholeChanges === 0) this.inquiry.askIfOutdated();
  }

  private note<T>(change: Promise<T>): Promise<T> {
    this.changed = Promise.all([this.changed, change.catch(ignore)]);
    return change;
  }

  private async alone<T>(run: () => Promise<T>): Promise<T> {
    const turn = Promise.all([this.requests.online(), this.pause]);
    const running = turn.then(run);
    this.pause = turn.then(() => within(patience, running));
    this.wholeChanges++;
    this.inquiry.distrustUntil(Infinity);
    try {
      return await running;
    } finally {
      this.wholeChanges--;
      const now = this.inquiry.outdate();
      this.inquiry.distrustUntil(this.wholeChanges > 0 ? Infinity : now);
      this.rest();
    }
  }

  private surroundings = {
    whenReady: async () => {
      await this.requests.online();
      if (!this.inquiry.isAnswered) await (this.inquiry.running ?? this.inquiry.ask({ isQuiet: true }));
      let pause;
      do {
        pause = this.pause;
        await pause;
      } while (pause !== this.pause); // another change of the whole cart has begun
      if (!this.inquiry.isAnswered || this.requests.isOver()) throw new Error('cart.unknown');
    },
    held: (productId: string) => this.fetched?.cartItems.find(({ product }) => product.id === productId),
    lookUp: async () => {
      if (!(await this.inquiry.ask({ isQuiet: true }))) throw new Error('cart.unknown');
    },
    onAnswer: (line: LineQueue) => {
      line.answeredAt = this.inquiry.outdate();
      this.show();
    },
  };
}
