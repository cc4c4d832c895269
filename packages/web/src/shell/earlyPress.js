// Works in each page until the page's own scripts do. A button that is pressed before then is marked at once, and clicked
// again when the page is awake. If several were pressed, only the last one counts. Links and forms need no scripts.
{
  const page = document.documentElement;
  page.setAttribute('data-asleep', '');
  let pressed;
  const mark = (button) => {
    pressed?.removeAttribute('data-pressed');
    pressed = button;
    pressed?.setAttribute('data-pressed', '');
  };
  const leave = () => page.setAttribute('data-leaving', '');
  const press = (event) => {
    const control = event.target.closest('a[href], button, [role=button]');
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
  addEventListener('click', press, true);
  addEventListener('submit', leave);
  // a customer who goes back may get this page exactly as it was left
  addEventListener('pageshow', ({ persisted }) => persisted && page.removeAttribute('data-leaving'));

  const wake = () => {
    removeEventListener('click', press, true);
    removeEventListener('submit', leave);
    page.removeAttribute('data-asleep');
    const button = pressed;
    mark();
    if (button?.isConnected) button.click();
  };
  document.addEventListener('awake', wake, { once: true });
}
