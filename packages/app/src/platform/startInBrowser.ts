/** On a phone the native side starts the registered app by itself. */
export function startInBrowser(_name: string) {}
