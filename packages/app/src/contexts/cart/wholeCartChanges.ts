import { timeLimits } from '~/client/requestContext';
import { within } from '~/utils/timeLimit';
import type { CartLoader } from './cartLoader';

const ignore = () => {};

/** Runs the changes that touch more than one line, such as a coupon: one at a time, and no line is sent meanwhile. */
export class WholeCartChanges {
  /** Resolves when lines may be sent again. */
  linesMayGo: Promise<unknown> = Promise.resolve();
  /** Resolves when all changes so far have ended, also those that still wait for the taps before them. */
  allEnded: Promise<unknown> = Promise.resolve();
  private running = 0;

  constructor(
    private whenOnline: () => Promise<void>,
    private loader: CartLoader,
    private onEnd: () => void,
  ) {}

  get isRunning() {
    return this.running > 0;
  }

  /** Makes `allEnded` wait for this change, too. */
  include<T>(change: Promise<T>): Promise<T> {
    this.allEnded = Promise.all([this.allEnded, change.catch(ignore)]);
    return change;
  }

  /** Runs a change when the one before it has ended, or has taken too long. Lines wait for it, but no longer than `longest` milliseconds. */
  async run<T>(change: () => Promise<T>, longest = timeLimits.turn): Promise<T> {
    const turn = Promise.all([this.whenOnline(), this.linesMayGo]);
    const answer = turn.then(change);
    this.linesMayGo = turn.then(() => within(longest, answer));
    this.running++;
    this.loader.ignoreBefore(Infinity);
    try {
      return await answer;
    } finally {
      this.running--;
      const now = this.loader.markOutdated();
      this.loader.ignoreBefore(this.isRunning ? Infinity : now);
      this.onEnd();
    }
  }
}
