/*
 * Builds the one object from which the app's styles take their values. The retailer's colours are
 * parsed first, because the component schemes are worked out from them as well as from the
 * composition list. Both are then joined with the fixed tokens and screen colours.
 */
import type { OrderStatus } from '~/graphql/enums';
import { parseColors, type ColorPath, type Colors, type ServerColors } from './colors';
import { parseComponents, type Components } from './components';
import { breakpoint, fontSizes, fontStyles, fontWeights, input, space } from './tokens';

/**
 * The status colours are paths into the theme's colours, while the map's are finished values.
 * `satisfies` makes compilation fail if an order status has no entry or a path doesn't exist, yet
 * keeps the literal types.
 */
export const screens = {
  addressMap: { circleColor: 'rgba(120, 196, 236, 0.5)', circleBorder: 'rgb(120, 196, 236)' },
  ordersHistory: {
    statusColors: {
      AWAITING_PAYMENT: 'warning.color',
      AWAITING_SEPARATION: 'success.color',
      CANCELED: 'danger.color',
      DELIVERED: 'success.color',
      DENIED: 'danger.color',
      IN_SEPARATION: 'success.color',
      OUT_FOR_DELIVERY: 'success.color',
      PACKED: 'success.color',
      REFUNDED: 'success.color',
      UNDER_ANALYSIS: 'success.color',
    },
  },
} as const satisfies { addressMap: object; ordersHistory: { statusColors: Record<OrderStatus, ColorPath> } };

/**
 * `Theme` is inferred from this result, so a property added here joins the type. The cast widens
 * sizes from literals such as 18 to `number`.
 */
const configTheme = ({ colors, components }: { colors: Colors; components: Components }) => ({
  colors,
  components,
  screens,
  space,
  breakpoint,
  input,
  fontSizes: fontSizes as Record<keyof typeof fontSizes, number>,
  fontWeights,
  fontStyles,
});

export type Theme = ReturnType<typeof configTheme>;

/** The theme for the retailer's colours. Without any it has the build's. */
export function themeOf(server?: ServerColors | null): Theme {
  const colors = parseColors(server);
  return configTheme({
    colors,
    components: parseComponents({ compositionComponents: server?.composition?.components, colors }),
  });
}
