/**
 * Relies on the browser's storage event, which isn't sent to the window that made the change.
 */
export function onStoredElsewhere(key: string, listener: () => void): () => void {
  const check = (event: StorageEvent) => {
    if (event.key === key) listener();
  };
  window.addEventListener('storage', check);
  return () => window.removeEventListener('storage', check);
}
