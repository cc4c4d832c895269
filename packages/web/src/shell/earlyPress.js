// Runs inside each page until its own scripts are there. A button that is pressed meanwhile is marked at once, and
// pressed again when the page wakes: the last one, if it is still there. Links and forms work by themselves.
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
    event.preventDefault(); // the button may stand on a link
    event.stopImmediatePropagation(); // half of the page may be listening
    mark(control);
  };
  addEventListener('click', press, true);
  addEventListener('submit', leave);
  // whoever goes back finds the page as it was left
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
