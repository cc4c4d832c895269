/*
 * Turns a component's colour props into a pair of background and text colours from the theme.
 * composeColorScheme builds a scheme's name, and composerOf looks that name up in a table made
 * from the theme's colours. Both hooks go through makeThemed, so each builds its result once for a
 * theme and returns the same one until the theme changes. A header whose scheme gives no pair gets
 * the client's primary pair.
 */
import type { CompositionColor } from '~/graphql/enums';
import type { ColorPair, Colors } from './colors';
import { makeThemed } from './ThemeContext';

export const ECompositeColorScheme = {
  MINIMAL: 'MINIMAL',
  PRIMARY: 'PRIMARY',
  PRIMARY_LIGHT: 'PRIMARY_LIGHT',
  PRIMARY_DARK: 'PRIMARY_DARK',
  SECONDARY: 'SECONDARY',
  SECONDARY_LIGHT: 'SECONDARY_LIGHT',
  SECONDARY_DARK: 'SECONDARY_DARK',
} as const;
export type ECompositeColorScheme = keyof typeof ECompositeColorScheme;

type BaseScheme = {
  colorScheme?: CompositionColor | null;
  schemeMode?: 'light' | 'dark' | null;
  /** Swaps primary and secondary, in the same shade. */
  reverseScheme?: boolean;
};

export type ColorSchemeProps = BaseScheme & {
  /** Names the pair directly. Ignored if there is a `colorScheme`. */
  compositeColorScheme?: ECompositeColorScheme | null;
};

const reversed = {
  MINIMAL: 'MINIMAL',
  PRIMARY: 'SECONDARY',
  PRIMARY_LIGHT: 'SECONDARY_LIGHT',
  PRIMARY_DARK: 'SECONDARY_DARK',
  SECONDARY: 'PRIMARY',
  SECONDARY_LIGHT: 'PRIMARY_LIGHT',
  SECONDARY_DARK: 'PRIMARY_DARK',
} as const satisfies Record<ECompositeColorScheme, ECompositeColorScheme>;

const reverseColorScheme = (scheme: ECompositeColorScheme): ECompositeColorScheme =>
  reversed[scheme] ?? 'MINIMAL';

const shades = { light: '_LIGHT', dark: '_DARK' } as const;

export function composeColorScheme({ colorScheme, schemeMode, reverseScheme }: BaseScheme) {
  // MINIMAL has no shades, so it returns before the suffix and the swap. A null scheme becomes
  // undefined.
  if (!colorScheme || colorScheme === 'MINIMAL') return colorScheme ?? undefined;
  const shade = (schemeMode && shades[schemeMode]) || '';
  // PRIMARY with the mode dark gives PRIMARY_DARK, and reversed SECONDARY_DARK. Without a mode the
  // suffix is empty and plain PRIMARY remains.
  const scheme: ECompositeColorScheme = `${colorScheme}${shade}`;
  return reverseScheme ? reverseColorScheme(scheme) : scheme;
}

function composerOf(colors: Colors) {
  const { client } = colors;
  const pairs: Record<ECompositeColorScheme, ColorPair> = {
    MINIMAL: { backgroundColor: colors.white, color: colors.gray[800] },
    PRIMARY: client.primary,
    PRIMARY_LIGHT: client.primaryLight,
    PRIMARY_DARK: client.primaryDark,
    SECONDARY: client.secondary,
    SECONDARY_LIGHT: client.secondaryLight,
    SECONDARY_DARK: client.secondaryDark,
  };
  /** Returns the colours that the props name, or null if they name none or an unknown one. */
  const composeClientColors = (props: ColorSchemeProps): ColorPair | null => {
    // `schemeMode` and `reverseScheme` only act on a `colorScheme`. A `compositeColorScheme` is
    // looked up as it is.
    const scheme = props.colorScheme ? composeColorScheme(props) : props.compositeColorScheme;
    return (scheme && pairs[scheme]) || null;
  };
  return { composeClientColors };
}

export const useColorScheme = makeThemed((theme) => composerOf(theme.colors));

/** The header's colours, for elements below the header or in its place. */
export const useHeaderColors = makeThemed(
  ({ colors, components }) =>
    composerOf(colors).composeClientColors(components.header) ?? colors.client.primary,
);
