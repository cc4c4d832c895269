/*
 * Holds the app's fixed palette and merges the retailer's colours into it. parseColors takes each
 * client colour from the gateway, else from the build values, else plain white for a background
 * and black for a text. Client colours are kept in pairs, so that a text colour travels with its
 * background. resolveColor searches the merged object when a style names a colour by its path.
 */
import type { CompositionColor } from '~/graphql/enums';
import { buildColor } from './buildColor';

/** A colour as such, not a path into the theme's colours. */
export type Color = `#${string}` | `rgb(${string})` | `rgba(${string})` | 'transparent';

/** The colours of a background and of the text on it. */
export type ColorPair = { backgroundColor: Color; color: Color };

type PairName = 'primary' | 'primaryLight' | 'primaryDark' | 'secondary' | 'secondaryLight' | 'secondaryDark';

export type ClientColors = Record<PairName, ColorPair> & { composition: CompositionColor };

type ServerText =
  | PairName
  | 'primaryText'
  | 'primaryTextLight'
  | 'primaryTextDark'
  | 'secondaryText'
  | 'secondaryTextLight'
  | 'secondaryTextDark';

export type CompositionEntry = { name?: string | null; value?: CompositionColor | null };

/** The retailer's colours as the gateway sends them. */
export type ServerColors = { [field in ServerText]?: string | null } & {
  composition?: {
    general?: CompositionColor | null;
    components?: readonly (CompositionEntry | null)[] | null;
  } | null;
};

export const defaultColors = {
  black: '#000000',
  white: '#ffffff',
  backgroundDefault: '#f5f5f5',
  transparent: 'transparent',
  success: { backgroundColor: '#F1FFE9', color: '#4A803C' },
  warning: { backgroundColor: '#FFFAE9', color: '#A78200' },
  danger: { backgroundColor: '#FFEEEA', color: '#D03111' },
  info: { backgroundColor: '#E9F2FF', color: '#25629B' },
  gray: {
    50: '#F7FAFC',
    100: '#EDF2F7',
    200: '#E2E8F0',
    300: '#CBD5E0',
    400: '#A0AEC0',
    500: '#718096',
    600: '#4A5568',
    700: '#2D3748',
    800: '#1A202C',
    900: '#171923',
  },
} as const;

export type Colors = typeof defaultColors & { client: ClientColors };

const buildPair = (background: string, text: string): ColorPair => ({
  backgroundColor: buildColor(background, '#ffffff'),
  color: buildColor(text, '#000000'),
});

/**
 * Read once, when this module loads. Each pair is complete, so parseColors has a full set of
 * colours even without an answer from the gateway.
 */
const fallbackClientColors: ClientColors = {
  primary: buildPair('PRIMARY_COLOR', 'PRIMARY_COLOR_TEXT'),
  primaryLight: buildPair('PRIMARY_COLOR_LIGHT', 'PRIMARY_COLOR_TEXT_LIGHT'),
  primaryDark: buildPair('PRIMARY_COLOR_DARK', 'PRIMARY_COLOR_TEXT_DARK'),
  secondary: buildPair('SECONDARY_COLOR', 'SECONDARY_COLOR_TEXT'),
  secondaryLight: buildPair('SECONDARY_COLOR_LIGHT', 'SECONDARY_COLOR_TEXT_LIGHT'),
  secondaryDark: buildPair('SECONDARY_COLOR_DARK', 'SECONDARY_COLOR_TEXT_DARK'),
  composition: 'PRIMARY',
};

/** A colour from the gateway, typed for styles. */
const serverColor = (value: string | null | undefined) => (value ?? undefined) as Color | undefined;

export function parseColors(server?: ServerColors | null): Colors {
  // Each half falls back on its own: if the gateway sends only `primary`, the background is the
  // gateway's and the text comes from the build. Null counts as not sent.
  const pair = (background: PairName, text: ServerText): ColorPair => ({
    backgroundColor: serverColor(server?.[background]) ?? fallbackClientColors[background].backgroundColor,
    color: serverColor(server?.[text]) ?? fallbackClientColors[background].color,
  });
  return {
    ...defaultColors,
    client: {
      primary: pair('primary', 'primaryText'),
      primaryLight: pair('primaryLight', 'primaryTextLight'),
      primaryDark: pair('primaryDark', 'primaryTextDark'),
      secondary: pair('secondary', 'secondaryText'),
      secondaryLight: pair('secondaryLight', 'secondaryTextLight'),
      secondaryDark: pair('secondaryDark', 'secondaryTextDark'),
      composition: server?.composition?.general ?? 'PRIMARY',
    },
  };
}

/**
 * Walks through the type and joins the keys with dots. A colour ends a path, a group leads one
 * level deeper, and another string, such as `client.composition`, gives no path.
 */
type PathsOf<Group, Prefix extends string = ''> = {
  [Key in keyof Group & (string | number)]: Group[Key] extends Color
    ? `${Prefix}${Key}`
    : Group[Key] extends string
      ? never
      : PathsOf<Group[Key], `${Prefix}${Key}.`>;
}[keyof Group & (string | number)];

/** A path into the theme's colours, such as "gray.800" or "client.primary.backgroundColor". */
export type ColorPath = PathsOf<Colors>;

export type ColorValue = ColorPath | Color;

/** Returns the colour at a path. A value that isn't a path is returned unchanged. */
export function resolveColor(colors: Colors, value: ColorValue): Color {
  let entry: unknown = colors;
  for (const name of value.split('.')) {
    // Once a step finds no object, the entry stays undefined for the remaining names. So
    // "rgba(0,0,0,0.5)", which splits at its decimal point, finds nothing and is returned whole.
    entry = typeof entry === 'object' && entry ? (entry as Record<string, unknown>)[name] : undefined;
  }
  // A path that stops at a group, such as "client.primary", doesn't end at a string either, and
  // comes back as the text itself.
  return typeof entry === 'string' ? (entry as Color) : (value as Color);
}
