import { useLayoutEffect, type RefObject } from 'react';

/** How far the customer has moved each strip, by the page's entry in the browser's history and by what the strip shows. */
const places = new Map<string, number>();

/** Shows a strip as the customer left it when they come back to its page. `content` tells strips apart. */
export function useStripPlace(strip: RefObject<HTMLElement | null>, content: string | undefined) {
  useLayoutEffect(() => {
    if (!content) return;
    const node = strip.current!;
    const key = () => `${history.state?.key} ${content}`;
    const note = () => void places.set(key(), node.scrollLeft);
    const place = places.get(key());
    if (place !== undefined) node.scrollTo({ left: place, behavior: 'instant' });
    else if (node.scrollLeft) note(); // it may have been moved before any script ran
    node.addEventListener('scroll', note, { passive: true });
    return () => node.removeEventListener('scroll', note);
  }, [strip, content]);
}
