import type { TextStyle } from 'react-native';
import { fontFamily } from './fontFamily';

/** Each full step is four pixels. */
export const space = {
  t0: 0,
  't1/2': 2,
  t1: 4,
  't3/2': 6,
  t2: 8,
  't5/2': 10,
  t3: 12,
  't7/2': 14,
  t4: 16,
  t5: 20,
  t6: 24,
  t7: 28,
  t8: 32,
  t9: 36,
  t10: 40,
  t12: 48,
  t14: 56,
  t16: 64,
  t20: 80,
} as const;

/** The smallest window width of each breakpoint, in ascending order. */
export const breakpoint = { sm: 480, md: 768, lg: 992, xl: 1280, '2xl': 1536 } as const;

export const input = { borderColor: '#CBD5E0', borderErrorColor: '#D03111' } as const;

export const fontSizes = {
  xs: 12,
  sm: 14,
  md: 16,
  lg: 18,
  xl: 20,
  '2xl': 24,
  '3xl': 30,
  '4xl': 36,
  '5xl': 48,
  '6xl': 60,
  '8xl': 96,
} as const;

/** Each weight has its own font file. Don't set `fontWeight` as well: the text would become too bold. */
export const fontWeights = {
  '400': { fontFamily: fontFamily('Figtree_400Regular') },
  '500': { fontFamily: fontFamily('Figtree_500Medium') },
  '600': { fontFamily: fontFamily('Figtree_600SemiBold') },
  '700': { fontFamily: fontFamily('Figtree_700Bold') },
} as const satisfies Record<string, TextStyle>;

export const fontStyles = {
  normal: {},
  italic: { fontFamily: fontFamily('Figtree_400Regular_Italic') },
} as const satisfies Record<string, TextStyle>;

export const radius = { card: 5, control: 8, panel: 16, hero: 36, full: 999 } as const;

export const shadows = {
  card: { boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)' },
  floating: { boxShadow: '0 6px 16px rgba(23, 25, 35, 0.18)' },
  sheet: { boxShadow: '0 -8px 32px rgba(23, 25, 35, 0.16)' },
} as const;

/** Milliseconds. */
export const duration = {
  press: 100,
  open: 200,
  sheet: 250,
  slide: 300,
  tab: 400,
  /** For so long, a second press at the same place may still be meant for what stood there at the first. */
  secondTap: 500,
  /**
   * The same where a mistake would cost something. Some customers press everything twice, up to a second apart, and a
   * press itself takes a moment.
   */
  lateSecondTap: 1100,
  shimmer: 1400,
} as const;

/** The smallest width and height of anything that can be pressed. */
export const touchSize = 44;

function lineHeight(size: number) {
  if (size < 14) return size + 4;
  return size <= 36 ? size + 6 : Math.round(size * 1.17);
}

function letterSpacing(size: number) {
  if (size >= 48) return -0.8;
  if (size >= 36) return -0.5;
  return size >= 30 ? -0.3 : 0;
}

/** A font size with the line height and letter spacing that belong to it. */
export const typeSize = (size: number) => ({
  fontSize: size,
  lineHeight: lineHeight(size),
  letterSpacing: letterSpacing(size),
});

export type SpaceToken = keyof typeof space;
export type FontSize = keyof typeof fontSizes;
export type FontWeight = keyof typeof fontWeights;
export type FontStyle = keyof typeof fontStyles;
export type Breakpoint = keyof typeof breakpoint;
