/** Holds a request back while the customer is still tapping. */
export class TapPause {
  /** Settles when the customer has paused, or when somebody can't wait for that. */
  over?: Promise<void>;
  private timer?: ReturnType<typeof setTimeout>;
  private resolve = () => {};

  /** After so many milliseconds without a tap. */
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
