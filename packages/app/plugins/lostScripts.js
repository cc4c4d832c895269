// Stands in the pages of the browser build and of the storefront, and watches over their script files. One that gets
// lost on the way is asked for a second time. If it is lost again, the customer is told, and can load the page anew.
{
  const { message, action } = document.currentScript.dataset;
  const notice = document.createElement('p');
  notice.id = 'lost-scripts';
  notice.setAttribute('role', 'alert');
  notice.innerHTML = `${message} <a href="" style="color:inherit">${action}</a>`;
  notice.style =
    'position:fixed;inset:auto 16px 16px;z-index:30;max-width:560px;margin:0 auto;padding:16px;' +
    'border-radius:8px;outline:1px solid;box-shadow:0 6px 16px #1719232e;background:#fff;color:#1a202c;' +
    'font:16px/22px Figtree_400Regular,sans-serif';

  const lost = new Set();
  const nowhere = document.implementation.createHTMLDocument();
  const addressOf = ({ target }) =>
    target.tagName === 'SCRIPT' && target.src.startsWith(location.origin) && target.src;
  const onLost = (event) => {
    const address = addressOf(event);
    if (!address) return;
    // the page's scripts load other files later. They ask again for these themselves, and tell who is offline.
    const isLater = !event.target.defer;
    if (lost.has(address) && (navigator.onLine || !isLater)) document.body.append(notice);
    lost.add(address);
    if (isLater || notice.isConnected) return;
    // the files have to run in their order, so those behind the lost one wait for it, too
    const scripts = [...document.querySelectorAll('script[defer]')];
    for (const script of scripts.slice(scripts.indexOf(event.target))) {
      const copy = document.createElement('script');
      copy.setAttribute('src', script.getAttribute('src'));
      copy.defer = true;
      copy.async = false;
      nowhere.adoptNode(script); // there it doesn't run
      document.head.append(copy);
    }
  };
  const onLoad = (event) => lost.delete(addressOf(event)) && !lost.size && notice.remove();
  addEventListener('error', onLost, true);
  addEventListener('load', onLoad, true);
}
