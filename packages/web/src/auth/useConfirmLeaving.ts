import Router from 'next/router';
import { useEffect } from 'react';
import { textOf } from '~/components/kit/Text/Text';

/** While active, the browser asks the customer before it closes or reloads the page. */
export function useConfirmLeaving(isActive: boolean) {
  useEffect(() => {
    if (!isActive) return;
    const ask = (event: Event) => event.preventDefault();
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [isActive]);
}

/**
 * While active, asks a customer who has typed something before they go back to another page of the shop. The browser
 * doesn't ask then, because it closes no page.
 */
export function useConfirmGoingBack(isActive: boolean) {
  useEffect(() => {
    if (!isActive) return;
    const { state } = history;
    const address = location.href;
    let hasTyped = false;
    const note = () => void (hasTyped = true);
    document.addEventListener('input', note);
    Router.beforePopState(() => {
      if (!hasTyped || confirm(textOf('component.web.forms.auth.register.leave'))) return true;
      history.pushState(state, '', address); // the browser already shows the address of the page before
      return false;
    });
    return () => {
      document.removeEventListener('input', note);
      Router.beforePopState(() => true);
    };
  }, [isActive]);
}
