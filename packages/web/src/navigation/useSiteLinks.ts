import Router from 'next/router';
import { useEffect } from 'react';

/** Finds the links that React Native Web renders. The web framework handles its own links. */
const drawnByApp = 'a[href^="/"][class^="css-"]';

const opensHere = ({ button, metaKey, ctrlKey, shiftKey, altKey }: MouseEvent) =>
  !button && !metaKey && !ctrlKey && !shiftKey && !altKey;

/**
 * Opens the links of the app's components without loading a whole new page, or in a new tab if the customer wants that.
 * The press handlers inside a link don't get the click, because they would open the page a second time.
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
