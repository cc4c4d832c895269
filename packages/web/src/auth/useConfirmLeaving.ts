import { useEffect } from 'react';
import { textOf } from '~/components/kit/Text/Text';
import { holdPage } from '../navigation/goingBack';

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
    let hasTyped = false;
    const note = () => void (hasTyped = true);
    document.addEventListener('input', note);
    const release = holdPage(() => hasTyped && !confirm(textOf('component.web.forms.auth.register.leave')));
    return () => {
      document.removeEventListener('input', note);
      release();
    };
  }, [isActive]);
}
