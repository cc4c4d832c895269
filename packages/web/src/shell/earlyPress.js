// Works in each page until the page's own scripts do. A button that is pressed before then is marked at once, and clicked
// again when the page is awake. If several were pressed, only the last one counts. Links and the search need no scripts;
// any other form is submitted again like a button.
{
  const page = document.documentElement;
  page.setAttribute('data-asleep', '');
  let pressed;
  const mark = (control) => {
    pressed?.removeAttribute('data-pressed');
    pressed = control;
    pressed?.setAttribute('data-pressed', '');
  };
  const leave = () => page.setAttribute('data-leaving', '');
  const press = (event) => {
    const control = event.target.closest('a[href], button, [role=button], [role=radio]');
    if (!control || control.type === 'submit') return;
    if (control.href) {
      const opensHere = !(event.ctrlKey || event.metaKey || event.shiftKey || control.target);
      if (opensHere && control.origin === location.origin) leave();
      return;
    }
    event.preventDefault(); // the button may be inside a link
    event.stopImmediatePropagation(); // parts of the page may already react to clicks
    mark(control);
  };
  const submit = (event) => {
    if (event.target.hasAttribute('action')) return leave();
    event.preventDefault(); // the browser would only load the page again
    mark(document.activeElement); // the field in which the customer pressed Enter
  };
  addEventListener('click', press, true);
  addEventListener('submit', submit);
  // a customer who goes back may get this page exactly as it was left
  addEventListener('pageshow', ({ persisted }) => persisted && page.removeAttribute('data-leaving'));
  // before the framework has begun, going back within the shop changes only the address
  const address = location.href;
  addEventListener('popstate', () => window.next?.router || location.href === address || location.reload());

  const wake = () => {
    removeEventListener('click', press, true);
    removeEventListener('submit', submit);
    page.removeAttribute('data-asleep');
    const control = pressed;
    mark();
    if (!control?.isConnected) return;
    if (control.matches('input')) control.form.requestSubmit();
    else control.click();
  };
  document.addEventListener('awake', wake, { once: true });
}

// Marks a product's picture when it has loaded or was lost, for as long as the page is open. The style sheet shows a
// placeholder until then.
for (const end of ['load', 'error']) {
  const mark = ({ target }) =>
    target.matches("[data-testid='picture'] > img") && target.setAttribute('data-ended', '');
  document.addEventListener(end, mark, true);
}
