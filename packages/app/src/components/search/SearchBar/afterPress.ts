/** On a phone, a press has already done its work when a field loses the focus. */
export function afterPress(action: () => void): () => void {
  action();
  return () => {};
}
