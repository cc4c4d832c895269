import { SvgXml } from '~/platform/svg';
import { useBuildValues } from '~/platform/useBuildValues';
import type { PictureProps } from './picture';

/**
 * The logo from the retailer's build. Its colours are made for a white background; on any other, pass the background's
 * text colour as `color`.
 */
function Logo({ drawing, size, color, ...svg }: PictureProps & { drawing: 'LOGO' | 'SPLASH' }) {
  const { [drawing]: xml, APP_NAME } = useBuildValues();
  if (!xml) return null;
  const given = {
    ...(size !== undefined && { width: size, height: size }),
    ...(color !== undefined && { color }),
  };
  return <SvgXml xml={xml} override={{ accessibilityLabel: APP_NAME, ...given, ...svg }} />;
}

/** The logo's symbol and name in one line. */
export const LineLogo = (props: PictureProps) => <Logo drawing="LOGO" {...props} />;

/** The logo's name below its symbol. */
export const SplashLogo = (props: PictureProps) => <Logo drawing="SPLASH" {...props} />;
