import type { CSSProperties } from 'react';
import type { CompositionColor } from '~/graphql/enums';
import { resolveColor, type Colors, type ColorValue } from '~/theme/colors';

const pair = (name: 'primary' | 'secondary') =>
  ({ backgroundColor: `client.${name}.backgroundColor`, color: `client.${name}.color` }) as const;
const grey = { backgroundColor: 'white', color: 'gray.700' } as const;

const topOf = (name: 'primary' | 'secondary') => ({
  ...pair(name),
  weightColor: pair(name).color,
  borderBottomColor: `client.${name}Light.backgroundColor` as const,
});

/** The colours of the bar with the store's name. With a minimal header, the retailer's general scheme decides. */
export function headerTopColors(scheme: CompositionColor, general: CompositionColor) {
  const shown = scheme === 'MINIMAL' ? general : scheme;
  if (shown === 'PRIMARY') return topOf('primary');
  if (shown === 'SECONDARY') return topOf('secondary');
  return { ...grey, weightColor: 'gray.800', borderBottomColor: 'gray.200' } as const;
}

/** The colours of the bar with logo, search and cart. The cart contrasts with the bar, and its badge with the cart. */
export function headerMiddleColors(scheme: CompositionColor) {
  const [bar, other] =
    scheme === 'SECONDARY' ? [pair('secondary'), pair('primary')] : [pair('primary'), pair('secondary')];
  return { ...(scheme === 'MINIMAL' ? grey : bar), cart: { ...other, badge: bar } };
}

/** The colours of the white bar with the departments and the address. */
export function headerBottomColors(scheme: CompositionColor, general: CompositionColor) {
  const isSecondary = scheme === 'PRIMARY' || (scheme === 'MINIMAL' && general === 'SECONDARY');
  const categoryButton = pair(isSecondary ? 'secondary' : 'primary');
  return { ...grey, weightColor: 'gray.800', borderTopColor: 'white', categoryButton } as const;
}

/** Hands colours to the style sheets as CSS custom properties. */
export const asProperties = (colors: Colors, values: Record<`--${string}`, ColorValue>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, resolveColor(colors, value)]),
  ) as CSSProperties;
