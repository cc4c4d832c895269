import type { Cart } from '~/rules/product';

interface Handlers {
  onAnswer: (cart: Cart | undefined, askedAt: number) => void;
  onFailure: (error: unknown, isQuiet: boolean) => void;
}

/** Milliseconds until the cart is asked for again after a failure. They double with each further failure. */
const retryDelays = { first: 5_000, longest: 60_000 };

/**
 * Loads the cart from the gateway, and ignores answers that are out of date. An answer contains only the changes that
 * the gateway had made when it was asked, so changes and requests are numbered in the order in which they happen. A
 * "moment" is such a number.
 */
export class CartLoader {
  /** Settles with the latest request. Missing while there is none. */
  loading?: Promise<unknown>;
  private moment = 0;
  /** The moment at which the latest answer was asked for. 0: there is none yet. */
  private answeredFor = 0;
  private ignoredBefore = 0;
  private isOutdated = false;
  private isClosed = false;
  private failures = 0;
  private retry?: ReturnType<typeof setTimeout>;

  constructor(
    private fetch: (until?: number) => Promise<Cart | undefined>,
    private handlers: Handlers,
  ) {}

  get hasAnswer() {
    return this.answeredFor > 0;
  }

  /** Notes that the gateway's cart may have changed, and returns the moment. */
  markOutdated(): number {
    this.isOutdated = true;
    return ++this.moment;
  }

  /** Ignores the answers to all requests that were sent before this moment. */
  ignoreBefore(moment: number) {
    this.ignoredBefore = moment;
  }

  loadIfOutdated() {
    if (this.isOutdated && !this.isClosed) void this.load({ isQuiet: true });
  }

  /** Returns whether there was an answer that counts, to this request or a later one, before the time `until`. */
  load({ isQuiet, until }: { isQuiet: boolean; until?: number }): Promise<boolean> {
    const loading = this.request(isQuiet, until).finally(() => {
      if (this.loading === loading) this.loading = undefined;
    });
    this.loading = loading;
    return loading;
  }

  close() {
    this.isClosed = true;
    clearTimeout(this.retry);
  }

  private async request(isQuiet: boolean, until?: number) {
    const askedAt = ++this.moment;
    this.isOutdated = false;
    clearTimeout(this.retry);
    try {
      const cart = await this.fetch(until);
      this.failures = 0;
      if (askedAt < this.answeredFor) return true;
      // The first answer always counts, because no tap can be sent without one, unless the customer has left by then.
      if (this.hasAnswer ? askedAt < this.ignoredBefore : this.isClosed) return false;
      this.answeredFor = askedAt;
      this.handlers.onAnswer(cart, askedAt);
      return true;
    } catch (error) {
      if (this.isClosed) return false;
      this.isOutdated = true;
      const delay = Math.min(retryDelays.longest, retryDelays.first * 2 ** this.failures++);
      this.retry = setTimeout(() => this.loadIfOutdated(), delay);
      this.handlers.onFailure(error, isQuiet);
      return false;
    }
  }
}
