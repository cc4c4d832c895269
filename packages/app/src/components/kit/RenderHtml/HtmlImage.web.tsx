import { isPage } from '~/platform/outsideAddress';
import type * as phone from './HtmlImage';

/** A browser knows the picture's size and the width of the text around it by itself. */
export const HtmlImage = (({ src, alt = '', width, height }) =>
  isPage(src) ? (
    <img src={src} alt={alt} width={width} height={height} loading="lazy" style={style} />
  ) : null) satisfies typeof phone.HtmlImage;

const style = { alignSelf: 'flex-start', maxWidth: '100%', height: 'auto' } as const;
