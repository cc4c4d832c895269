export interface Listener {
  onStart(): void;
  /** What has been understood so far, the likeliest text first. */
  onText(texts: string[]): void;
  /** It listens no longer, and has understood nothing. */
  onFailure(isRefused: boolean): void;
}

export interface Speech {
  /** Whether this device can turn speech into text. */
  isAvailable(): boolean;

  /** Asks the customer, unless they have decided already; a browser does so by itself when it begins to listen. */
  askPermission(): Promise<boolean>;

  /** Listens to one phrase. Answers how to stop: after that the listener hears nothing more. */
  listen(language: string, listener: Listener): () => void;
}
