import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { WebSiteProps } from './types';

/** The page can do what it needs, but not lead this one elsewhere. */
const allowed = [
  'allow-scripts',
  'allow-same-origin',
  'allow-forms',
  'allow-modals',
  'allow-downloads',
  'allow-popups',
  'allow-popups-to-escape-sandbox',
].join(' ');

/**
 * A browser tells nothing of another site's history, and keeps it together with the app's own. So the pages that were
 * loaded are counted; should the customer go back by the browser's button meanwhile, one step too many ends at a mark
 * that is set here, and not at the page before the app.
 */
export function WebSite({ ref, address, label, onLoad }: WebSiteProps) {
  const pagesBehind = useRef(-1);
  const isGoingBack = useRef(false);

  const count = (pages: number) => {
    pagesBehind.current = pages;
    onLoad(pages > 0);
  };
  const startAnew = useEffectEvent(() => count(0));
  useEffect(() => {
    const setMark = () => history.pushState(history.state, '');
    setMark();
    const onMarkLeft = () => {
      setMark();
      isGoingBack.current = false;
      startAnew();
    };
    window.addEventListener('popstate', onMarkLeft);
    return () => window.removeEventListener('popstate', onMarkLeft);
  }, []);

  useImperativeHandle(ref, () => ({
    goBack() {
      isGoingBack.current = true;
      history.back();
    },
    // the site's own: a browser lets no other page at it
    empty: async () => {},
  }));

  return (
    <iframe
      src={address}
      title={label}
      sandbox={allowed}
      allow="geolocation"
      onLoad={() => {
        count(pagesBehind.current + (isGoingBack.current ? -1 : 1));
        isGoingBack.current = false;
      }}
      style={{ flex: 1, border: 0, backgroundColor: '#fff' }}
    />
  );
}
