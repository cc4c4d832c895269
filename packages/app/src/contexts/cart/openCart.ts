import { changeItems, withTotals, type Wishes } from './applyChanges';
import { largestQuantity } from './largestQuantity';
import { LineQueue } from './lineQueue';
import type { Cart, CartItem, CatalogueProduct } from './product';
import type { CartRequests } from './requests';

export interface ShownCart {
  /** As the customer sees it: what the gateway holds, with every tap applied. */
  cart?: Cart;
  /** Being loaded for a screen. The quiet questions after a customer's changes don't count. */
  isLoading: boolean;
}

interface Reports {
  onFetched: (cart: Cart, isAtRest: boolean) => void;
  onFetchFailed: (error: unknown, isQuiet: boolean) => void;
}

/** A change of the whole cart that got stuck doesn't hold its lines for longer. */
const patience = 10_000;
const askAgainDelays = { first: 5_000, longest: 60_000 };

/** Settles with the promise, or without it when that takes too long. */
const within = (ms: number, promise: Promise<unknown>) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, ms);
    const finish = () => {
      clearTimeout(timer);
      resolve();
    };
    promise.then(finish, finish);
  });

const ignore = () => {};

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * The cart of one customer in one store, while they are there: what the gateway held when it was last asked, and
 * what the customer has changed since.
 */
export class OpenCart {
  shown: ShownCart = { isLoading: true };
  private fetched?: Cart;
  private items: CartItem[] = [];
  private lines = new Map<string, LineQueue>();
  private watchers = new Set<() => void>();

  /** Counts questions and answers: a cart tells only of changes that had been answered when it was asked for. */
  private time = 0;
  private fetchedAt = 0;
  private isKnown = false;
  private isOutdated = false;
  private isClosed = false;
  private loads = 0;
  private failures = 0;
  private asking?: Promise<void>;
  private askAgain?: ReturnType<typeof setTimeout>;

  private sending = new Set<Promise<unknown>>();
  private wholeChanges = 0;
  private pause: Promise<unknown> = Promise.resolve();

  constructor(
    readonly requests: CartRequests,
    private reports: Reports,
    former?: OpenCart,
  ) {
    // What is still on its way to the former store's cart would take the cart back there.
    if (former && !former.requests.isOver()) this.pause = within(patience, former.whenSaved());
    void this.refetch();
  }

  watch = (onChange: () => void) => {
    this.watchers.add(onChange);
    return () => void this.watchers.delete(onChange);
  };

  lineOf = (productId: string) => this.items.find(({ product }) => product.id === productId);

  itemOf = (cartItemId: string) => this.items.find(({ id }) => id === cartItemId);

  /** Settles when the gateway has answered the line's latest change; fails if that quantity wasn't saved. */
  async change(product: CatalogueProduct, wishes: Wishes) {
    const line = this.lines.get(product.id) ?? new LineQueue(product, this.sender);
    this.lines.set(product.id, line);
    const saving = line.want(wishes);
    this.show();
    try {
      await saving;
    } catch (error) {
      if (!this.requests.isOver()) throw error;
    } finally {
      this.settle();
    }
  }

  /**
   * Runs a change of more than one line, such as a coupon or a combo: after the taps before it, and with none
   * leaving meanwhile. Then the cart is fetched.
   */
  async changeAll<T>(run: () => Promise<T>): Promise<T> {
    await this.whenSaved();
    return this.alone(run);
  }

  /** Answers what the gateway says of it. */
  async empty() {
    for (const line of this.lines.values()) line.forget();
    this.lines.clear();
    this.edit({ cartItems: [] });
    return this.alone(async () => {
      await Promise.all([...this.sending].map((sending) => sending.catch(ignore)));
      return this.requests.empty();
    });
  }

  /** Shows at once what the gateway has just answered about the cart. */
  edit(changes: Partial<Cart>) {
    if (this.fetched) this.fetched = withTotals({ ...this.fetched, ...changes });
    this.show();
  }

  async refetch(): Promise<Cart | undefined> {
    this.loads++;
    this.show();
    await this.ask(false);
    this.loads--;
    this.show();
    return this.shown.cart;
  }

  /** Settles when every tap has been answered. */
  async whenSaved() {
    do {
      await Promise.all([this.pause, ...[...this.lines.values()].map(({ saving }) => saving?.catch(ignore))]);
    } while (this.isBusy);
  }

  /** The cart with every tap in it, as the gateway has it. */
  async whenAtRest() {
    do {
      await this.whenSaved();
      await this.asking;
    } while (this.isBusy);
    return this.shown.cart;
  }

  /** Asks and shows nothing more. What has been tapped still goes out, unless the customer's session has ended. */
  close() {
    this.isClosed = true;
    clearTimeout(this.askAgain);
    if (!this.isKnown) for (const line of this.lines.values()) line.forget();
  }

  private get isBusy() {
    return this.wholeChanges > 0 || [...this.lines.values()].some(({ saving }) => saving);
  }

  private show() {
    if (this.isClosed) return;
    const changes = [...this.lines.values()];
    this.items = changeItems(this.fetched?.cartItems ?? [], changes).map((item) => {
      const before = this.lineOf(item.product.id);
      return isSame(before, item) ? before! : item;
    });
    const cart = this.fetched && { ...this.fetched, cartItems: this.items };
    this.shown = { cart: cart && changes.length ? withTotals(cart) : cart, isLoading: this.loads > 0 };
    for (const tell of [...this.watchers]) tell();
  }

  private settle() {
    if (this.isOutdated && !this.isBusy && !this.isClosed) void this.ask(true);
  }

  private ask(isQuiet: boolean): Promise<void> {
    const asking = this.fetch(isQuiet).finally(() => {
      if (this.asking === asking) this.asking = undefined;
    });
    this.asking = asking;
    return asking;
  }

  private async fetch(isQuiet: boolean) {
    const askedAt = ++this.time;
    this.isOutdated = false;
    clearTimeout(this.askAgain);
    try {
      await this.pause;
      const cart = await this.requests.fetch();
      this.failures = 0;
      if (!this.isClosed) this.accept(cart, askedAt);
    } catch (error) {
      if (this.isClosed || this.requests.isOver()) return;
      this.isOutdated = true;
      const { first, longest } = askAgainDelays;
      if (this.isKnown)
        this.askAgain = setTimeout(() => this.settle(), Math.min(longest, first * 2 ** this.failures++));
      this.reports.onFetchFailed(error, isQuiet);
    }
  }

  private accept(cart: Cart | undefined, askedAt: number) {
    const isOvertaken = askedAt < this.fetchedAt || (this.wholeChanges > 0 && this.isKnown);
    if (isOvertaken) return;
    if (!this.isKnown && cart) this.addToHeld(cart);
    this.isKnown = true;
    this.fetchedAt = askedAt;
    this.fetched = cart;
    for (const [id, { saving, answeredAt }] of this.lines)
      if (!saving && answeredAt < askedAt) this.lines.delete(id);
    this.show();
    if (cart) this.reports.onFetched(cart, this.lines.size === 0);
  }

  /** What was tapped before the cart was known comes on top of what it holds. */
  private addToHeld({ cartItems }: Cart) {
    for (const { quantity, variant, product } of cartItems) {
      const line = this.lines.get(product.id);
      const added = line?.wishes.amount?.quantity;
      if (added)
        void line.want({
          amount: { quantity: Math.min(quantity + added, largestQuantity(product)), variant },
        });
    }
  }

  private async alone<T>(run: () => Promise<T>): Promise<T> {
    this.wholeChanges++;
    const online = this.requests.online();
    const running = online.then(run);
    this.pause = Promise.all([this.pause, online.then(() => within(patience, running))]);
    try {
      return await running;
    } finally {
      this.wholeChanges--;
      this.fetchedAt = ++this.time; // a cart that was asked for earlier doesn't tell of this change
      this.isOutdated = true;
      this.settle();
    }
  }

  private sender = {
    ready: async () => {
      await this.requests.online();
      if (!this.isKnown) await (this.asking ?? this.ask(true));
      await this.pause;
      if (!this.isKnown || this.requests.isOver()) throw new Error('cart.unknown');
    },
    send: async (line: LineQueue, wish: keyof Wishes) => {
      const sending = this.send(line, wish);
      this.sending.add(sending);
      await sending.finally(() => this.sending.delete(sending));
    },
    isOffline: () => this.requests.isOffline(),
    onAnswer: (line: LineQueue) => {
      line.answeredAt = ++this.time;
      this.isOutdated = true;
      this.show();
    },
  };

  private async send(line: LineQueue, wish: keyof Wishes) {
    const { product, wishes, answeredAt } = line;
    const held = () => this.fetched?.cartItems.find((item) => item.product.id === product.id);
    const { quantity, variant } = wishes.amount ?? { quantity: 0 };
    if (wish === 'amount' && quantity > 0) {
      line.id = await this.requests.save({ productId: product.id, quantity, variantId: variant?.id });
      return;
    }
    // After a save whose answer got lost the line may be there all the same.
    if (line.id === undefined && !held() && answeredAt) await this.ask(true);
    const id = line.id === undefined ? held()?.id : line.id;
    if (!id) return;
    if (wish === 'amount') {
      await this.requests.remove(id);
      line.id = null;
    } else if (wish === 'remarks') await this.requests.setRemarks(id, wishes.remarks ?? '');
    else if (wishes.acceptSimilar !== line.acceptsSimilar(held())) await this.requests.toggleSimilar(id);
  }
}
