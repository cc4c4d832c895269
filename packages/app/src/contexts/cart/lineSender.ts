import type { LineChange, Wishes } from './applyChanges';
import { largestQuantity } from '~/rules/largestQuantity';
import type { CartItem, CatalogueProduct } from '~/rules/product';
import { putOnTop } from './putOnTop';
import type { CartRequests } from './requests';
import { TapPause } from '~/utils/tapPause';

/** Milliseconds without a tap after which a quantity is sent. */
const tapPause = 400;

type Wish = keyof Wishes;

/** The wishes in the order in which they are sent. A new line gets its id with its quantity, so that comes first. */
const wishesInOrder: Wish[] = ['amount', 'remarks', 'acceptSimilar'];

type Held = NonNullable<Wishes['amount']> & { id?: string | null };
const nothing: Held = { quantity: 0 };

/** What a line needs of the cart that it belongs to. */
export interface CartOfLine {
  /** Resolves when a line may be sent, with whether the cart was loaded for that. Fails when none can. */
  whenReady(): Promise<boolean>;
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
  /** What the gateway holds of the product, as far as is known: nothing before the cart was loaded. */
  private held: Held;
  /** A change's answer got lost: the gateway may hold another quantity, and the line may have another id. */
  private isHeldUnsure = false;
  /** The gateway has saved the line without naming it. */
  private isIdUnknown = false;

  constructor(
    readonly product: CatalogueProduct,
    private requests: CartRequests,
    private cart: CartOfLine,
  ) {
    this.held = cart.fetchedLine(product.id) ?? nothing;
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

  /** Puts what was tapped on top of the line that the gateway turns out to hold, or of nothing. */
  putOn(line?: Held) {
    let amount = this.unsavedAmount;
    if (amount) {
      const tapped = { seen: this.held.quantity, wanted: amount.quantity, isSent: this.isHeldUnsure };
      const quantity = Math.min(putOnTop(line?.quantity ?? 0, tapped), largestQuantity(this.product));
      const isNew = this.held.quantity === 0; // its variant wasn't known, either
      amount = { quantity, variant: (isNew && line?.variant) || amount.variant };
    }
    this.wishes = { ...this.wishes, amount };
    this.saved = { ...this.saved, amount: undefined };
    this.know(line);
  }

  private know(line?: Held) {
    this.held = line ?? nothing;
    this.isHeldUnsure = false;
    this.isIdUnknown = false;
    this.id = line?.id ?? null;
  }

  /** Sends the latest taps now, without waiting for a pause. */
  sendTaps() {
    this.taps.end();
  }

  private get unsavedAmount() {
    const { amount } = this.wishes;
    return amount === this.saved.amount ? undefined : amount;
  }

  /** What the customer has tapped, as long as the gateway hasn't answered it. */
  get unsavedTaps() {
    const amount = this.unsavedAmount;
    if (!amount) return [];
    const { quantity: wanted, variant } = amount;
    return [{ productId: this.product.id, variantId: variant?.id, seen: this.held.quantity, wanted }];
  }

  private nextUnsaved = () => wishesInOrder.find((wish) => this.wishes[wish] !== this.saved[wish]);

  /** Sends one wish after the other until the gateway has the latest of each. */
  private async save() {
    let failure: unknown;
    for (let wish = this.nextUnsaved(); wish; wish = this.nextUnsaved()) {
      let wanted = this.wishes[wish];
      try {
        await this.taps.over;
        const isFresh = await this.cart.whenReady();
        wanted = this.wishes[wish]; // the customer may have tapped again meanwhile
        if (wanted === this.saved[wish]) continue;
        const isSavedAlready = wish === 'amount' && this.isAmountUnchanged();
        const { id } = this;
        if (!isSavedAlready) {
          this.sending = this.send(wish);
          await this.sending;
        }
        // a new line in place of the one just loaded: the cart was ordered in between
        if (isFresh && id && this.id && this.id !== id) this.putOn({ id: this.id, quantity: 0 });
        this.saved = { ...this.saved, [wish]: wanted };
        if (wish === 'amount') {
          this.held = this.saved.amount ?? this.held;
          failure = undefined;
        }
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
      this.isHeldUnsure = true;
      this.id = await requests.save({ productId: this.product.id, quantity, variantId: variant?.id });
      this.isHeldUnsure = false;
      this.isIdUnknown = !this.id;
      return;
    }
    const id = await this.currentId();
    if (!id) return; // the gateway has no such line
    if (wish === 'amount') {
      this.isHeldUnsure = true;
      await requests.remove(id);
      this.isHeldUnsure = false;
      this.id = null;
    } else if (wish === 'remarks') {
      await requests.setRemarks(id, remarks);
    } else if (acceptSimilar !== this.isSimilarAccepted()) {
      await requests.toggleSimilar(id);
    }
  }

  private async currentId() {
    const { fetchedLine, refetch } = this.cart;
    if (this.isHeldUnsure || this.isIdUnknown) {
      await refetch();
      this.know(fetchedLine(this.product.id));
    }
    return this.id === undefined ? fetchedLine(this.product.id)?.id : this.id;
  }

  /** The customer has tapped their way back to the quantity that the gateway has, or has emptied the cart. */
  private isAmountUnchanged() {
    const { amount } = this.wishes;
    if (!amount) return true;
    const isSameVariant = amount.quantity === 0 || amount.variant?.id === this.held.variant?.id;
    return !this.isHeldUnsure && isSameVariant && amount.quantity === this.held.quantity;
  }

  /** The gateway's switch, as it stands now. */
  private isSimilarAccepted = () =>
    this.saved.acceptSimilar ?? this.cart.fetchedLine(this.product.id)?.acceptSimilar ?? false;
}
