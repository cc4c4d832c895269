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
 * The app's own pictures by key. The server's menus name them, so the keys are a contract: none may be added,
 * renamed or taken away here alone. A key that comes from the server can miss.
 */
export const Icons: Readonly<Record<IconKey, Picture> & Partial<Record<string, Picture>>> = Object.freeze(
  // without a prototype: a key such as "constructor" must yield nothing
  Object.assign(Object.create(null), {
    ...outlined,
    offer_placeholder: NotFoundOffer,
    navbar: LineLogo,
    splash: SplashLogo,
  }),
);
