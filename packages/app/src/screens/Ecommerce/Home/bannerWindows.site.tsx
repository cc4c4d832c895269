import { Fragment, type PropsWithChildren } from 'react';
import type * as app from './bannerWindows';

const Narrow = (props: PropsWithChildren) => <div className="narrow-only" {...props} />;
const Wide = (props: PropsWithChildren) => <div className="wide-only" {...props} />;

/** A stored page serves phones and wide windows. It holds the banners for both, and the style sheet hides some. */
export const bannerWindows: typeof app.bannerWindows = (banners) =>
  banners.every(({ device }) => device === 'ALL')
    ? [{ Window: Fragment, banners }]
    : [
        { Window: Narrow, banners: banners.filter(({ device }) => device !== 'DESKTOP') },
        { Window: Wide, banners: banners.filter(({ device }) => device !== 'MOBILE') },
      ];
