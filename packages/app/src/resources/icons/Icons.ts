import { NotFoundOffer } from '../illustrations/NotFoundOffer';
import { LineLogo, SplashLogo } from '../logos';
import type { Picture } from '../picture';
import { drawIcon } from './drawIcon';
import { outlines } from './outlines';

type Outlined = keyof typeof outlines;
type IconKey = Outlined | 'offer_placeholder' | 'navbar' | 'splash';

const outlined = Object.fromEntries(
  Object.entries(outlines).map(([key, outline]) => [key, drawIcon(outline)]),
) as Record<Outlined, Picture>;

/**
 * The app's own pictures by key. The server's menus use these keys, so they must not be renamed or removed here alone.
 * The server may send a key that is missing.
 */
export const Icons: Readonly<Record<IconKey, Picture> & Partial<Record<string, Picture>>> = Object.freeze(
  // no prototype, so that a key such as "constructor" finds nothing
  Object.assign(Object.create(null), {
    ...outlined,
    offer_placeholder: NotFoundOffer,
    navbar: LineLogo,
    splash: SplashLogo,
  }),
);
