import type { LineChange, Wishes } from './applyChanges';
import type { CartItem, CatalogueProduct } from '~/rules/product';
import type { CartRequests } from './requests';
import { TapPause } from '~/utils/tapPause';

/** Milliseconds without a tap after which a quantity is sent. */
const tapPause = 400;

type Wish = keyof Wishes;

/** The wishes in the order in which they are sent. A new line gets its id with its quantity, so that comes first. */
const wishesInOrder: Wish[] = ['amount', 'remarks', 'acceptSimilar'];

/** What a line needs of the cart that it belongs to. */
export interface CartOfLine {
  /** Resolves when a line may be sent; fails when none can. */
  whenReady(): Promise<void>;
  /** The product's line as the gateway has last answered it. */
  fetchedLine(productId: string): CartItem | undefined;
  /** Fails without an answer. */
  refetch(): Promise<void>;
  /** The gateway has answered a change, or failed to. */
  onSettled(line: LineSender): void;
}

/**
 * Brings what the customer wants of one product to the gateway. One request is sent at a time, always with the latest
 * wish, so an answer can't overtake a later one.
 */
export class LineSender implements LineChange {
  id?: string | null;
  /** What the customer wants now. */
  wishes: Wishes = {};
  /** The moment of the last answer, as `CartLoader` counts them. */
  answeredAt = 0;
  /** Settles when nothing is left to send; fails if the latest quantity wasn't saved. */
  saving?: Promise<void>;
  /** The request that is under way. */
  sending?: Promise<void>;
  /** The wishes that the gateway has fulfilled. */
  private saved: Wishes = {};
  private taps = new TapPause(tapPause);
  /** What the cart held of the product when the customer first changed it: nothing before the cart was loaded. */
  private firstQuantity: number;
  /** A save's answer got lost: the line may exist all the same, and under another id. */
  private isIdUnsure = false;

  constructor(
    readonly product: CatalogueProduct,
    private requests: CartRequests,
    private cart: CartOfLine,
  ) {
    this.firstQuantity = cart.fetchedLine(product.id)?.quantity ?? 0;
  }

  /** Settles with `saving`. Quick taps are sent together, when the customer pauses. */
  want(wishes: Wishes, isTap = false): Promise<void> {
    this.wishes = { ...this.wishes, ...wishes };
    if (isTap) this.taps.prolong();
    if (!this.saving) {
      this.saving = this.save();
      this.saving.catch(() => {}); // callers that need to know about a failure await the promise
    }
    return this.saving;
  }

  /** Drops what hasn't been sent. */
  forget() {
    this.wishes = this.saved;
  }

  /** Keeps only what was tapped on top of the quantity that has been ordered. */
  subtractOrdered() {
    const { amount } = this.wishes;
    const ordered = this.saved.amount?.quantity ?? this.firstQuantity;
    const quantity = Number(((amount?.quantity ?? ordered) - ordered).toFixed(3));
    this.wishes = amount && quantity > 0 ? { amount: { ...amount, quantity } } : {};
    this.saved = {};
    this.firstQuantity = 0;
    this.id = null;
  }

  /** Sends the latest taps now, without waiting for a pause. */
  sendTaps() {
    this.taps.end();
  }

  /** How much the customer has added to the first quantity. */
  get added() {
    return (this.wishes.amount?.quantity ?? this.firstQuantity) - this.firstQuantity;
  }

  private nextUnsaved = () => wishesInOrder.find((wish) => this.wishes[wish] !== this.saved[wish]);

  /** Sends one wish after the other until the gateway has the latest of each. */
  private async save() {
    let failure: unknown;
    for (let wish = this.nextUnsaved(); wish; wish = this.nextUnsaved()) {
      let wanted = this.wishes[wish];
      try {
        await this.taps.over;
        await this.cart.whenReady();
        wanted = this.wishes[wish]; // the customer may have tapped again meanwhile
        if (wanted === this.saved[wish]) continue;
        const isSavedAlready = wish === 'amount' && this.isAmountUnchanged();
        if (!isSavedAlready) {
          this.sending = this.send(wish);
          await this.sending;
        }
        this.saved = { ...this.saved, [wish]: wanted };
        if (wish === 'amount') failure = undefined;
        if (isSavedAlready) continue;
      } catch (error) {
        const hasNewerWish = this.wishes[wish] !== wanted;
        // Offline the gateway hasn't refused anything, and the change can wait. The switch for similar goods can't:
        // sent twice, it would stand as before.
        const canWait = wish !== 'acceptSimilar' && this.requests.isOffline();
        if (!hasNewerWish && !canWait) {
          this.wishes = { ...this.wishes, [wish]: this.saved[wish] };
          if (wish === 'amount') failure = error;
          else console.warn(`The ${wish} of a line could not be saved`, error);
        }
      }
      this.sending = undefined;
      this.cart.onSettled(this);
    }
    this.saving = undefined;
    if (failure) throw failure;
  }

  private async send(wish: Wish) {
    const { requests } = this;
    const { amount, remarks = '', acceptSimilar } = this.wishes;
    if (wish === 'amount' && amount && amount.quantity > 0) {
      const { quantity, variant } = amount;
      this.isIdUnsure = true;
      this.id = await requests.save({ productId: this.product.id, quantity, variantId: variant?.id });
      this.isIdUnsure = false;
      return;
    }
    const id = await this.currentId();
    if (!id) return; // the gateway has no such line
    if (wish === 'amount') {
      await requests.remove(id);
      this.id = null;
    } else if (wish === 'remarks') {
      await requests.setRemarks(id, remarks);
    } else if (acceptSimilar !== this.isSimilarAccepted()) {
      await requests.toggleSimilar(id);
    }
  }

  private async currentId() {
    const { fetchedLine, refetch } = this.cart;
    if (this.isIdUnsure) {
      await refetch();
      this.id = fetchedLine(this.product.id)?.id ?? null;
      this.isIdUnsure = false;
    }
    return this.id === undefined ? fetchedLine(this.product.id)?.id : this.id;
  }

  /** The customer has tapped their way back to the quantity that the gateway has. */
  private isAmountUnchanged() {
    if (this.answeredAt) return false; // even a failed request may have changed it
    const { quantity, variant } = this.wishes.amount!;
    const fetched = this.cart.fetchedLine(this.product.id);
    return fetched ? quantity === fetched.quantity && variant?.id === fetched.variant?.id : quantity === 0;
  }

  /** The gateway's switch, as it stands now. */
  private isSimilarAccepted = () =>
    this.saved.acceptSimilar ?? this.cart.fetchedLine(this.product.id)?.acceptSimilar ?? false;
}
