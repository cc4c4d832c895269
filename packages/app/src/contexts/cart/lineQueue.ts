import type { LineChange, Wishes } from './applyChanges';
import type { CartItem, CatalogueProduct } from '~/rules/product';
import type { CartRequests } from './requests';
import { TapPause } from '~/utils/tapPause';

/** Milliseconds without a tap after which a customer has settled on a quantity. */
const tapPause = 400;

type Wish = keyof Wishes;

/** What a line needs to know of the cart that it belongs to. */
interface Surroundings {
  /** Settles when a change may leave; fails when none can. */
  whenReady(): Promise<void>;
  /** The line as the gateway told it last. */
  held(productId: string): CartItem | undefined;
  /** Asks the gateway for the cart; fails without an answer. */
  lookUp(): Promise<void>;
  /** The gateway has answered a change, or failed to. */
  onAnswer(line: LineQueue): void;
}

/** A new line gets its id with its quantity, so that comes first. */
const order: Wish[] = ['amount', 'remarks', 'acceptSimilar'];

/**
 * What a customer wants of one line, on its way to the gateway: one request at a time, and always with the latest
 * wish, so that answers can't overtake each other.
 */
export class LineQueue implements LineChange {
  id?: string | null;
  wishes: Wishes = {};
  /** The moment of the last answer, as the cart counts them. */
  answeredAt = 0;
  /** Settles when nothing is left to save; fails if the latest quantity wasn't. */
  saving?: Promise<void>;
  /** The request that is under way. */
  sending?: Promise<void>;
  private saved: Wishes = {};
  private taps = new TapPause(tapPause);
  /** What the cart held of the product when the customer first changed it: nothing before the cart was known. */
  private start: number;
  /** A save's answer got lost: the line may be there all the same, and under another id. */
  private isUnsure = false;

  constructor(
    readonly product: CatalogueProduct,
    private requests: CartRequests,
    private cart: Surroundings,
  ) {
    this.start = cart.held(product.id)?.quantity ?? 0;
  }

  /** Settles with `saving`. Quick taps go out together, once the customer pauses. */
  want(wishes: Wishes, isTap = false): Promise<void> {
    this.wishes = { ...this.wishes, ...wishes };
    if (isTap) this.taps.prolong();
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

  /** The line has been ordered: only what was tapped on top of it is still wanted. */
  beginAnew() {
    const { amount } = this.wishes;
    const ordered = this.saved.amount?.quantity ?? this.start;
    const quantity = Number(((amount?.quantity ?? ordered) - ordered).toFixed(3));
    this.wishes = amount && quantity > 0 ? { amount: { ...amount, quantity } } : {};
    this.saved = {};
    this.start = 0;
    this.id = null;
  }

  /** Sends at once what the customer has tapped. */
  hurry() {
    this.taps.end();
  }

  /** How much more of the product the customer wants than there was. */
  get added() {
    return (this.wishes.amount?.quantity ?? this.start) - this.start;
  }

  private next = () => order.find((wish) => this.wishes[wish] !== this.saved[wish]);

  private async save() {
    let failure: unknown;
    for (let wish = this.next(); wish; wish = this.next()) {
      let wanted = this.wishes[wish];
      try {
        await this.taps.over;
        await this.cart.whenReady();
        wanted = this.wishes[wish]; // the latest
        if (wanted === this.saved[wish]) continue;
        const isNews = wish !== 'amount' || !this.isHeldAnyway();
        this.sending = isNews ? this.send(wish) : undefined;
        await this.sending;
        this.saved = { ...this.saved, [wish]: wanted };
        if (wish === 'amount') failure = undefined;
        if (!isNews) continue;
      } catch (error) {
        const isOvertaken = this.wishes[wish] !== wanted;
        // Offline the gateway hasn't refused anything, and the change can wait. The switch for similar goods can't:
        // sent twice, it would stand as before.
        const isPostponed = wish !== 'acceptSimilar' && this.requests.isOffline();
        if (!isOvertaken && !isPostponed) {
          this.wishes = { ...this.wishes, [wish]: this.saved[wish] };
          if (wish === 'amount') failure = error;
          else console.warn(`The ${wish} of a line could not be saved`, error);
        }
      }
      this.sending = undefined;
      this.cart.onAnswer(this);
    }
    this.saving = undefined;
    if (failure) throw failure;
  }

  private async send(wish: Wish) {
    const { requests } = this;
    const { amount, remarks = '', acceptSimilar } = this.wishes;
    if (wish === 'amount' && amount && amount.quantity > 0) {
      const { quantity, variant } = amount;
      this.isUnsure = true;
      this.id = await requests.save({ productId: this.product.id, quantity, variantId: variant?.id });
      this.isUnsure = false;
      return;
    }
    const id = await this.knownId();
    if (!id) return; // there is no line
    if (wish === 'amount') {
      await requests.remove(id);
      this.id = null;
    } else if (wish === 'remarks') {
      await requests.setRemarks(id, remarks);
    } else if (acceptSimilar !== this.isSimilarAccepted()) {
      await requests.toggleSimilar(id);
    }
  }

  private async knownId() {
    const { held, lookUp } = this.cart;
    if (this.isUnsure) {
      await lookUp();
      this.id = held(this.product.id)?.id ?? null;
      this.isUnsure = false;
    }
    return this.id === undefined ? held(this.product.id)?.id : this.id;
  }

  /** The customer has tapped their way back to what there was. */
  private isHeldAnyway() {
    if (this.answeredAt) return false; // even a failure may have changed it
    const { quantity, variant } = this.wishes.amount!;
    const held = this.cart.held(this.product.id);
    return held ? quantity === held.quantity && variant?.id === held.variant?.id : quantity === 0;
  }

  /** The gateway's switch, as it stands now. */
  private isSimilarAccepted = () =>
    this.saved.acceptSimilar ?? this.cart.held(this.product.id)?.acceptSimilar ?? false;
}
