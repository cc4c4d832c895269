import type { Cart } from '~/rules/product';

interface Reports {
  onAnswer: (cart: Cart | undefined, askedAt: number) => void;
  onFailure: (error: unknown, isQuiet: boolean) => void;
}

const askAgainDelays = { first: 5_000, longest: 60_000 };

/**
 * Asks the gateway for the cart. Moments are counted, not timed: a cart tells only of the changes that had been
 * answered when it was asked for.
 */
export class CartInquiry {
  isAnswered = false;
  /** Settles with the latest question. */
  running?: Promise<unknown>;
  private moment = 0;
  private trustedFrom = 0;
  private isOutdated = false;
  private isClosed = false;
  private failures = 0;
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private fetch: (until?: number) => Promise<Cart | undefined>,
    private reports: Reports,
  ) {}

  /** Notes that the gateway's cart may have changed, and answers the moment. */
  outdate(): number {
    this.isOutdated = true;
    return ++this.moment;
  }

  /** Passes over the answers to all questions that were asked before this moment. */
  distrustUntil(moment: number) {
    this.trustedFrom = moment;
  }

  askIfOutdated() {
    if (this.isOutdated && !this.isClosed) void this.ask({ isQuiet: true });
  }

  /** Settles with whether there was an answer that counts, and that came before the moment `until`. */
  ask({ isQuiet, until }: { isQuiet: boolean; until?: number }): Promise<boolean> {
    const question = this.run(isQuiet, until).finally(() => {
      if (this.running === question) this.running = undefined;
    });
    this.running = question;
    return question;
  }

  close() {
    this.isClosed = true;
    clearTimeout(this.timer);
  }

  private async run(isQuiet: boolean, until?: number) {
    const askedAt = ++this.moment;
    this.isOutdated = false;
    clearTimeout(this.timer);
    try {
      const cart = await this.fetch(until);
      this.failures = 0;
      const isOvertaken = this.isAnswered && askedAt < this.trustedFrom;
      if (this.isClosed || isOvertaken) return false;
      this.trustedFrom = askedAt;
      this.reports.onAnswer(cart, askedAt);
      this.isAnswered = true;
      return true;
    } catch (error) {
      if (this.isClosed) return false;
      this.isOutdated = true;
      const { first, longest } = askAgainDelays;
      const delay = Math.min(longest, first * 2 ** this.failures++);
      this.timer = setTimeout(() => this.askIfOutdated(), delay);
      this.reports.onFailure(error, isQuiet);
      return false;
    }
  }
}
