const pending = new Map<string, ReturnType<typeof setTimeout>>();

/**
 * Runs an action after `delay` milliseconds without another call of the same name. The name says what is delayed, such
 * as "cart-item-7". Actions of other names aren't affected, so that no change is lost.
 */
export function debounceTime(action: () => unknown, delay = 300, name = ''): void {
  clearTimeout(pending.get(name));
  pending.set(
    name,
    setTimeout(() => {
      pending.delete(name);
      action();
    }, delay),
  );
}
