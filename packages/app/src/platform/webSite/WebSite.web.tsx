import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { WebSiteProps } from './types';

/** The site may do everything but replace the app's own page. */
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
 * Shows another company's website in a frame, with a way back. A browser doesn't reveal the site's history, and mixes
 * it with the app's own, so loaded pages are counted here. The count is wrong after a press on the browser's own back
 * button. A marker in the history then catches the extra step, which would otherwise leave the app.
 */
export function WebSite({ ref, address, label, onLoad }: WebSiteProps) {
  const pagesBehind = useRef(-1);
  const isGoingBack = useRef(false);

  const count = (pages: number) => {
    pagesBehind.current = pages;
    onLoad(pages > 0);
  };
  const resetCount = useEffectEvent(() => count(0));
  useEffect(() => {
    const setMarker = () => history.pushState(history.state, '');
    setMarker();
    const onMarkerLeft = () => {
      setMarker();
      isGoingBack.current = false;
      resetCount();
    };
    window.addEventListener('popstate', onMarkerLeft);
    return () => window.removeEventListener('popstate', onMarkerLeft);
  }, []);

  useImperativeHandle(ref, () => ({
    goBack() {
      isGoingBack.current = true;
      history.back();
    },
    // a browser doesn't let the app delete another site's data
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
