export interface Listener {
  onStart(): void;
  /** Called with what has been understood so far, the likeliest text first. */
  onText(texts: string[]): void;
  /** Listening has ended, and nothing was understood. */
  onFailure(isRefused: boolean): void;
}

export interface Speech {
  /** Whether this device can turn speech into text. */
  isAvailable(): boolean;

  /** Asks the customer, unless they have already decided. A browser asks by itself when it starts to listen. */
  askPermission(): Promise<boolean>;

  /** Listens to one phrase. Returns the function that stops it; after that the listener isn't called any more. */
  listen(language: string, listener: Listener): () => void;
}
