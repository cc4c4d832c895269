import { within } from '~/utils/within';
import { withTotals, type Wishes } from './applyChanges';
import { CartInquiry } from './cartInquiry';
import { largestQuantity } from '~/rules/largestQuantity';
import { LineQueue } from './lineQueue';
import type { Cart, CatalogueProduct } from '~/rules/product';
import type { CartRequests } from './requests';
import { WatchedCart } from './watchedCart';

interface Reports {
  onFetched: (cart: Cart, isAtRest: boolean) => void;
  onFetchFailed: (error: unknown, isQuiet: boolean) => void;
  /** Runs before a line is sent, and may find that the cart has been ordered. */
  beforeSending?: () => Promise<unknown>;
}

/** A change of the whole cart that got stuck doesn't hold its lines for longer. */
const timeLimit = 10_000;

const ignore = () => {};

/**
 * The cart of one customer in one store, while they are there: what the gateway held when it was last asked, and
 * what the customer has changed since.
 */
export class LiveCart extends WatchedCart {
  private fetched?: Cart;
  private lines = new Map<string, LineQueue>();
  private inquiry: CartInquiry;
  private loads = 0;
  private isClosed = false;
  /** The cart is this store's, and what was tapped before that was known has been put on top of it. */
  private isJoined = false;
  /** Settles when the customer has said whether the cart moves to this store; missing where that isn't asked. */
  private decision?: Promise<void>;
  private decide = () => {};

  private wholeChanges = 0;
  /** Settles when every change of the whole cart has ended, also those that wait for the taps before them. */
  private changed: Promise<unknown> = Promise.resolve();
  /** Settles when lines may be sent again. */
  private pause: Promise<unknown> = Promise.resolve();

  constructor(
    readonly requests: CartRequests,
    private reports: Reports,
    former?: LiveCart,
  ) {
    super();
    // What is still on its way to the former store's cart would take the cart back there.
    const isLeft = former && !former.requests.isOver() ? within(timeLimit, former.whenAtRest()) : undefined;
    this.inquiry = new CartInquiry(
      async (until) => {
        await isLeft;
        return requests.fetch(until);
      },
      {
        onAnswer: (cart, askedAt) => this.take(cart, askedAt),
        onFailure: (error, isQuiet) => requests.isOver() || reports.onFetchFailed(error, isQuiet),
      },
    );
    void this.refetch();
  }

  /**
   * Settles when the gateway has answered the line's latest change; fails if that quantity wasn't saved. A tap shows at
   * once like every change, and leaves with those that follow it.
   */
  async change(product: CatalogueProduct, wishes: Wishes, { isTap = false } = {}) {
    if (this.isClosed) return;
    const line = this.lines.get(product.id) ?? new LineQueue(product, this.requests, this.surroundings);
    this.lines.set(product.id, line);
    const saving = line.want(wishes, isTap);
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
   * leaving meanwhile, or for so many milliseconds at most. Then the cart is fetched.
   */
  changeAll<T>(run: () => Promise<T>, longest?: number): Promise<T> {
    const change = async () => {
      await this.whenDecided();
      await this.whenSaved();
      return this.alone(run, longest);
    };
    return this.note(change());
  }

  /** Runs what takes the customer's cart to this store. What they have tapped here meanwhile comes on top of it. */
  move<T>(run: () => Promise<T>): Promise<T> {
    return this.note(this.alone(run));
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

  /** The cart has become an order: what was tapped meanwhile on top of it is the beginning of the next. */
  beginAnew() {
    for (const [id, line] of this.lines) {
      if (line.saving) line.beginAnew();
      else this.lines.delete(id);
    }
    this.edit({ cartItems: [] });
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

  /** Sends at once what the customer has tapped. */
  hurry() {
    for (const line of this.lines.values()) line.hurry();
  }

  /** Settles when every tap has been answered that can leave. */
  async whenSaved() {
    do {
      this.hurry();
      await Promise.all([this.pause, ...this.unsaved.map(({ saving }) => saving?.catch(ignore))]);
    } while (this.isSaving);
  }

  /** The cart with every change in it, as the gateway has it. */
  async whenAtRest() {
    let changed;
    do {
      changed = this.changed;
      await this.whenSaved();
      await within(timeLimit, changed);
      await this.inquiry.running;
    } while (this.isSaving || changed !== this.changed);
    return this.shown.cart;
  }

  /** The cart as the gateway has it this very moment, or nothing when it can't be had before the moment `until`. */
  async whenConfirmed(until?: number) {
    await this.whenSaved();
    await this.changed; // no answer counts while the whole cart is being changed
    return (await this.inquiry.ask({ isQuiet: true, until })) ? this.shown.cart : undefined;
  }

  /** Asks and shows nothing more. What has been tapped still goes out, unless the customer has gone. */
  close() {
    this.hurry();
    this.isClosed = true;
    this.inquiry.close();
    if (!this.isJoined) for (const line of this.lines.values()) line.forget();
    this.decide();
  }

  private get unsaved() {
    if (this.decision) return [];
    return [...this.lines.values()].filter(({ saving }) => saving);
  }

  private show() {
    if (!this.isClosed) this.draw(this.fetched, [...this.lines.values()], this.loads > 0);
  }

  private take(cart: Cart | undefined, askedAt: number) {
    if (!this.isJoined) this.join(cart);
    this.fetched = cart;
    for (const [id, { saving, answeredAt }] of this.lines)
      if (!saving && answeredAt < askedAt) this.lines.delete(id);
    this.show();
    if (cart) this.reports.onFetched(cart, this.lines.size === 0);
  }

  /**
   * What was tapped before the cart was known comes on top of what it holds: as soon as it is this store's, if the
   * customer has to decide first whether it shall be.
   */
  private join(cart?: Cart) {
    if (cart?.changedCartItems?.length && cart.storeId !== this.requests.storeId) {
      this.decision ??= new Promise((resolve) => {
        this.decide = resolve;
      });
      return;
    }
    this.isJoined = true;
    for (const [id, line] of this.lines) {
      const held = cart?.cartItems.find(({ product }) => product.id === id);
      if (!held || !line.wishes.amount) continue;
      const sum = Number((held.quantity + line.added).toFixed(3));
      const quantity = Math.min(sum, largestQuantity(held.product));
      void line.want({ amount: { quantity, variant: held.variant } });
    }
    this.decision = undefined;
    this.decide();
  }

  private async whenDecided() {
    if (!this.inquiry.isAnswered) await this.inquiry.running;
    await this.decision;
    if (this.isClosed && !this.isJoined) throw new Error('cart.left');
  }

  /** Once all lines have been answered, failures included, the gateway's cart is the one that counts. */
  private rest() {
    if (!this.isSaving && this.wholeChanges === 0) this.inquiry.askIfOutdated();
  }

  private note<T>(change: Promise<T>): Promise<T> {
    this.changed = Promise.all([this.changed, change.catch(ignore)]);
    return change;
  }

  private async alone<T>(run: () => Promise<T>, longest = timeLimit): Promise<T> {
    const turn = Promise.all([this.requests.online(), this.pause]);
    const running = turn.then(run);
    this.pause = turn.then(() => within(longest, running));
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
      await this.decision;
      let pause;
      do {
        pause = this.pause;
        await pause;
        await this.reports.beforeSending?.();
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
