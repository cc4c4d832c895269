/** The text of a notification, and the data that its sender added. */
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
  /** Asks the customer, unless they have already decided. Resolves to whether notifications may be shown. */
  askPermission(): Promise<boolean>;

  /** The token with which messages can be sent to this device; empty if it has none. */
  readToken(): Promise<string>;

  /** A message has arrived while the app is open. The listener has to `show` it. */
  onMessage(listener: (message: PushContent) => void): Stop;

  show(message: PushContent): Promise<void>;

  /** The customer has pressed a notification that `show` displayed. */
  onPress(listener: (notification: PressedNotification) => void): Stop;

  /**
   * The customer has opened or started the app with a message that arrived while the app was closed or in the
   * background.
   */
  onOpen(listener: (notification: PressedNotification) => void): Stop;

  /** Removes the app's notifications from the phone's list. */
  clear(): Promise<void>;
}
