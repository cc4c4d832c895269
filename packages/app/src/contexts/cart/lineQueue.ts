import type { LineChange, Wishes } from './applyChanges';
import type { CartItem, CatalogueProduct } from './product';

interface Sender {
  /** Settles when a change may leave; fails when none can. */
  ready(): Promise<void>;
  send(line: LineQueue, wish: keyof Wishes): Promise<void>;
  /** Whether the phone lost its network, so that nobody has refused the change. */
  isOffline(): boolean;
  onAnswer(line: LineQueue): void;
}

/** A new line gets its id with its quantity, so that comes first. */
const order = ['amount', 'remarks', 'acceptSimilar'] as const;

/**
 * What a customer wants of one line, on its way to the gateway: one request at a time, and always with the latest
 * wish, so that answers can't overtake each other.
 */
export class LineQueue implements LineChange {
  id?: string | null;
  wishes: Wishes = {};
  /** The cart's time of the last answer. */
  answeredAt = 0;
  saving?: Promise<void>;
  private saved: Wishes = {};

  constructor(
    readonly product: CatalogueProduct,
    private sender: Sender,
  ) {}

  /** Settles when everything that is wanted of the line has been answered; fails if its quantity wasn't saved. */
  want(wishes: Wishes): Promise<void> {
    this.wishes = { ...this.wishes, ...wishes };
    if (!this.saving) {
      this.saving = this.save();
      this.saving.catch(() => {}); // whoever wants to know has the promise
    }
    return this.saving;
  }

  /** Sends nothing more. */
  forget() {
    this.wishes = this.saved;
  }

  /** The gateway's switch as it stands now. */
  acceptsSimilar = (held?: CartItem) => this.saved.acceptSimilar ?? held?.acceptSimilar ?? false;

  private next = () => order.find((wish) => this.wishes[wish] !== this.saved[wish]);

  private async save() {
    let failure: unknown;
    for (let wish = this.next(); wish; wish = this.next()) {
      let wanted = this.wishes[wish];
      try {
        await this.sender.ready();
        wanted = this.wishes[wish];
        if (wanted === this.saved[wish]) continue;
        await this.sender.send(this, wish);
        this.saved = { ...this.saved, [wish]: wanted };
        if (wish === 'amount') failure = undefined;
      } catch (error) {
        const isOvertaken = this.wishes[wish] !== wanted;
        // a switch that may have been flipped isn't flipped again
        if (isOvertaken || (wish !== 'acceptSimilar' && this.sender.isOffline())) continue;
        this.wishes = { ...this.wishes, [wish]: this.saved[wish] };
        if (wish === 'amount') failure = error;
        else console.warn(`The cart's ${wish} could not be saved`, error);
      }
      this.sender.onAnswer(this);
    }
    this.saving = undefined;
    if (failure) throw failure;
  }
}
