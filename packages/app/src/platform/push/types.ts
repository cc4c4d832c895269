/** What a notification says, and what its sender put beside the text. */
export interface PushContent {
  title: string;
  body: string;
  data: Record<string, unknown>;
}

export interface PressedNotification {
  id: string;
  data: PushContent['data'];
}

type Stop = () => void;

export interface Push {
  /** Asks the customer, unless they have decided already; answers whether notifications may be shown. */
  askPermission(): Promise<boolean>;

  /** The address at which messages reach this device; the empty text where it has none. */
  readToken(): Promise<string>;

  /** A message has come while the app is in front. Nothing shows it yet. */
  onMessage(listener: (message: PushContent) => void): Stop;

  show(message: PushContent): Promise<void>;

  /** The customer has pressed a notification of `show`. */
  onPress(listener: (notification: PressedNotification) => void): Stop;

  /** The customer has come, or has started the app, by a message that arrived while it was away. */
  onOpen(listener: (notification: PressedNotification) => void): Stop;

  /** Takes the app's notifications out of the system's tray. */
  clear(): Promise<void>;
}
