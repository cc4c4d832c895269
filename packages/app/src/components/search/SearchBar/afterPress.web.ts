/**
 * A browser takes the focus from a field before the press or the key that moves it does its work. Calls back after that
 * work, and returns a function that stops waiting.
 */
export function afterPress(action: () => void): () => void {
  const waiting = new AbortController();
  const finish = () => {
    waiting.abort();
    clearTimeout(timer);
    timer = setTimeout(action); // a click follows the release at once
  };
  // if nothing else has the focus, no button was pressed
  let timer = setTimeout(() => document.activeElement === document.body && finish());
  for (const end of ['mouseup', 'keyup'])
    window.addEventListener(end, finish, { capture: true, signal: waiting.signal });
  return () => {
    waiting.abort();
    clearTimeout(timer);
  };
}
