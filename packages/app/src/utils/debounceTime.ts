const pending = new Map<string, ReturnType<typeof setTimeout>>();

/**
 * Runs the action once the calls of the same name have paused for `delay` milliseconds. The name says what is
 * being delayed ("cart-item-7"): another name's pending action is left alone, so no unsent change gets lost.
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
