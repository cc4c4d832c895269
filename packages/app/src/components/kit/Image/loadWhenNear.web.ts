import { scrollerOf } from '~/platform/scrollerOf';

const observers = new WeakMap<HTMLElement, IntersectionObserver>();

const load = (changes: IntersectionObserverEntry[], observer: IntersectionObserver) => {
  for (const { isIntersecting, target } of changes) {
    if (!isIntersecting) continue;
    (target as HTMLImageElement).loading = 'eager';
    observer.unobserve(target);
  }
};

/** For a picture that was lost before the storefront's scripts ran: only a second attempt tells React of it. */
export function tryLostAgain(image: HTMLImageElement | null) {
  if (image?.complete && !image.naturalWidth) image.setAttribute('src', image.src);
}

/** Loads a lazy picture while it is still a window's height away; the browser alone would wait until it is in view. */
export function loadWhenNear(image: HTMLImageElement) {
  tryLostAgain(image);
  const root = scrollerOf(image);
  const key = root ?? document.body;
  const observer = observers.get(key) ?? new IntersectionObserver(load, { root, rootMargin: '100%' });
  observers.set(key, observer);
  observer.observe(image);
  return () => observer.unobserve(image);
}
