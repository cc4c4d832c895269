/** On phones the native side starts the registered app. */
export function startInBrowser(_name: string) {}
