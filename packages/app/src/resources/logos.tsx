import { SvgXml } from '~/platform/svg';
import { useBuildValues } from '~/platform/useBuildValues';
import type { PictureProps } from './picture';

/**
 * A logo that the retailer's build brings. It has the colours for a white ground; on any other, `color` takes the
 * text colour that belongs to the ground.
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

/** Mark and name in one line. */
export const LineLogo = (props: PictureProps) => <Logo drawing="LOGO" {...props} />;

/** The name below the mark. */
export const SplashLogo = (props: PictureProps) => <Logo drawing="SPLASH" {...props} />;
