import Router from 'next/router';
import { useEffect } from 'react';
import { textOf } from '~/components/kit/Text/Text';

/** Has the browser ask before it leaves the page with what was typed. */
export function useConfirmLeaving(isAsked: boolean) {
  useEffect(() => {
    if (!isAsked) return;
    const ask = (event: Event) => event.preventDefault();
    window.addEventListener('beforeunload', ask);
    return () => window.removeEventListener('beforeunload', ask);
  }, [isAsked]);
}

/** The same for a form that goes with its page: going back to another page of the shop unloads nothing. */
export function useConfirmGoingBack(isAsked: boolean) {
  useEffect(() => {
    if (!isAsked) return;
    const { state } = history;
    const address = location.href;
    let hasTyped = false;
    const note = () => void (hasTyped = true);
    document.addEventListener('input', note);
    Router.beforePopState(() => {
      if (!hasTyped || confirm(textOf('component.web.forms.auth.register.leave'))) return true;
      history.pushState(state, '', address); // the browser has gone back already
      return false;
    });
    return () => {
      document.removeEventListener('input', note);
      Router.beforePopState(() => true);
    };
  }, [isAsked]);
}
