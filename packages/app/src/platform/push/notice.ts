/**
 * Builds a notice from plain DOM elements, outside React, and puts it at the end of the page. A
 * timer, a press or the returned `close` takes it away.
 */
const stay = 6000;

const frame =
  'position: fixed; z-index: 1000; top: 8px; left: 0; right: 0; margin: auto; width: min(374px, 96%);';
const card = `
  width: 100%; padding: 12px 16px; border: 0; border-radius: 16px; background: white; color: #1a202c; cursor: pointer;
  font: 14px/20px Figtree_400Regular, sans-serif; text-align: left; box-shadow: 0 6px 16px rgba(23, 25, 35, 0.18);
`;

function line(text: string, style = '') {
  const element = document.createElement('div');
  // Set as text, so markup in a message is displayed rather than interpreted.
  element.textContent = text;
  element.style.cssText = style;
  return element;
}

/** What a phone would slide in above the app: it leaves by itself, or when it is pressed. */
export function showNotice(title: string, body: string, onPress: () => void) {
  const notice = document.createElement('div');
  notice.role = 'alert';
  notice.style.cssText = frame;
  const button = document.createElement('button');
  button.style.cssText = card;
  button.append(line(title, 'font-family: Figtree_600SemiBold'), line(body));
  notice.append(button);
  document.body.append(notice);

  const close = () => notice.remove();
  // If the caller closes the notice earlier, this still fires, but removing a detached element
  // does nothing.
  const timer = setTimeout(close, stay);
  button.onclick = () => {
    clearTimeout(timer);
    close();
    onPress();
  };
  return { close };
}
