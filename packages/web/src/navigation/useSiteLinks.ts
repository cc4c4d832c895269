import Router from 'next/router';
import { useEffect } from 'react';

/** React Native Web's elements, as against the links of the framework, which see to themselves. */
const drawnByApp = 'a[href^="/"][class^="css-"]';

const opensHere = ({ button, metaKey, ctrlKey, shiftKey, altKey }: MouseEvent) =>
  !button && !metaKey && !ctrlKey && !shiftKey && !altKey;

/**
 * What the app draws as a link opens its address without loading a whole page, or in a new tab where the customer says
 * so. The press handlers inside never hear of it: they would open the page a second time.
 */
export function useSiteLinks() {
  useEffect(() => {
    const follow = (event: MouseEvent) => {
      const link = (event.target as Element).closest<HTMLAnchorElement>(
        `${drawnByApp}, button, [role="button"]`,
      );
      if (!link?.matches(drawnByApp)) return;
      event.stopPropagation();
      if (!opensHere(event)) return;
      event.preventDefault();
      void Router.push(link.getAttribute('href')!);
    };
    document.addEventListener('click', follow, true);
    return () => document.removeEventListener('click', follow, true);
  }, []);
}
