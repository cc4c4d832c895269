/** Milliseconds without a tap after which a customer has settled on a quantity. */
const pause = 400;

/** Holds a request back while the customer is still tapping. */
export class TapPause {
  /** Settles when the customer has paused, or when somebody can't wait for that. */
  over?: Promise<void>;
  private timer?: ReturnType<typeof setTimeout>;
  private resolve = () => {};

  prolong() {
    this.over ??= new Promise((resolve) => {
      this.resolve = resolve;
    });
    clearTimeout(this.timer);
    this.timer = setTimeout(this.end, pause);
  }

  end = () => {
    clearTimeout(this.timer);
    this.over = undefined;
    this.resolve();
  };
}
