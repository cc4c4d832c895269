export const AppEvents = {
  onStoreChange: 'onStoreChange',
  onProductChange: 'onProductChange',
  onCreateAddress: 'onCreateAddress',
  onConsumerFormSubmit: 'onConsumerFormSubmit',
  onCartEmpty: 'onCartEmpty',
  onNavigationSearchChange: 'onNavigationSearchChange',
  onNavigateMenu: 'onNavigateMenu',
  onLogoutRefused: 'onLogoutRefused',
  onSessionEnd: 'onSessionEnd',
  /** Sent with a function that hides the message. */
  onMessage: 'onMessage',
} as const;

type Handler = (payload: never) => void;

const handlers = new Map<string, Set<Handler>>();

/** Events that any part of the app can send and listen to. `on` returns the function that removes the handler. */
export const Emitter = {
  on<Payload = void>(event: string, handler: (payload: Payload) => void): () => void {
    const registered = handlers.get(event) ?? new Set();
    handlers.set(event, registered.add(handler));
    return () => Emitter.off(event, handler);
  },

  off<Payload = void>(event: string, handler?: (payload: Payload) => void): void {
    if (handler) handlers.get(event)?.delete(handler);
    else handlers.delete(event);
  },

  emit(event: string, payload?: unknown): void {
    // a copy, because a handler may remove itself or others
    for (const handler of [...(handlers.get(event) ?? [])]) handler(payload as never);
  },
};
