/** Delays a request while the customer is still tapping. */
export class TapPause {
  /** Resolves after a pause in the taps, or when `end` is called. */
  over?: Promise<void>;
  private timer?: ReturnType<typeof setTimeout>;
  private resolve = () => {};

  /** `length` is the pause in milliseconds. */
  constructor(private length: number) {}

  prolong() {
    this.over ??= new Promise((resolve) => {
      this.resolve = resolve;
    });
    clearTimeout(this.timer);
    this.timer = setTimeout(this.end, this.length);
  }

  end = () => {
    clearTimeout(this.timer);
    this.over = undefined;
    this.resolve();
  };
}
