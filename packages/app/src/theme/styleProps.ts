/*
 * Lets components take styles as props, such as `px` or `bg`, and turns them into a style object
 * with the theme's values. Each group is a table of rules that gives, for a prop, its kind of
 * value and the style member it sets. stylePropsOf merges the tables of the chosen groups, and the
 * function it returns sorts a component's props into style and rest, converting values by their
 * kind. GroupProps describes the same props for the type checker, so tables and types must change
 * together.
 */
import type { FlexStyle, TextStyle, ViewStyle } from 'react-native';
import { resolveColor, type ColorValue } from './colors';
import type { Theme } from './theme';
import { fontSizes, typeSize, type FontSize, type SpaceToken } from './tokens';

type Pixels = number | `${number}px`;
export type Length = Pixels | `${number}%` | 'auto';
export type Space = SpaceToken | Length;

type Kind = 'plain' | 'length' | 'space' | 'color' | 'font';

/** What kind of value a style prop takes, and which style it sets. */
type Rule = readonly [kind: Kind, member: string];

/**
 * Makes rules for props that are named like the style they set: `same('length', 'width')` gives `{
 * width: ['length', 'width'] }`. Object.fromEntries loses the names from the type, so the cast
 * restores them for the `keyof typeof` types below.
 */
const same = <Name extends string>(kind: Kind, ...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, [kind, name]])) as unknown as Record<Name, Rule>;

const flex = {
  ...same('plain', 'flexDirection', 'alignItems', 'alignContent', 'alignSelf', 'justifyContent'),
  ...same('plain', 'flex', 'flexWrap', 'flexGrow', 'flexShrink'),
  ...same('length', 'flexBasis'),
  ...same('space', 'gap', 'rowGap', 'columnGap'),
};

const size = {
  ...same('length', 'width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight'),
  ...same('plain', 'aspectRatio', 'overflow', 'display'),
};

const color = {
  ...same('color', 'color', 'backgroundColor'),
  bg: ['color', 'backgroundColor'],
  ...same('plain', 'opacity'),
} satisfies Record<string, Rule>;

const spacing = {
  m: ['space', 'margin'],
  mt: ['space', 'marginTop'],
  mr: ['space', 'marginRight'],
  mb: ['space', 'marginBottom'],
  ml: ['space', 'marginLeft'],
  mx: ['space', 'marginHorizontal'],
  my: ['space', 'marginVertical'],
  p: ['space', 'padding'],
  pt: ['space', 'paddingTop'],
  pr: ['space', 'paddingRight'],
  pb: ['space', 'paddingBottom'],
  pl: ['space', 'paddingLeft'],
  px: ['space', 'paddingHorizontal'],
  py: ['space', 'paddingVertical'],
  ...same('space', 'margin', 'marginTop', 'marginRight', 'marginBottom', 'marginLeft'),
  ...same('space', 'marginHorizontal', 'marginVertical'),
  ...same('space', 'padding', 'paddingTop', 'paddingRight', 'paddingBottom', 'paddingLeft'),
  ...same('space', 'paddingHorizontal', 'paddingVertical'),
} satisfies Record<string, Rule>;

const border = {
  ...same(
    'length',
    'borderWidth',
    'borderTopWidth',
    'borderRightWidth',
    'borderBottomWidth',
    'borderLeftWidth',
  ),
  ...same('length', 'borderRadius', 'borderTopLeftRadius', 'borderTopRightRadius'),
  ...same('length', 'borderBottomLeftRadius', 'borderBottomRightRadius'),
  ...same(
    'color',
    'borderColor',
    'borderTopColor',
    'borderRightColor',
    'borderBottomColor',
    'borderLeftColor',
  ),
  ...same('plain', 'borderStyle'),
};

const position = {
  ...same('space', 'top', 'right', 'bottom', 'left'),
  ...same('plain', 'position', 'zIndex'),
};

const text = {
  ...same('font', 'fontSize'),
  ...same('length', 'letterSpacing', 'lineHeight'),
  ...same('plain', 'textAlign'),
};

const groups = { flex, size, color, spacing, border, position, text };

type Group = keyof typeof groups;

type PlainStyle = FlexStyle & Pick<ViewStyle, 'opacity' | 'borderStyle'> & Pick<TextStyle, 'textAlign'>;
type PlainProps<Names extends keyof PlainStyle> = Pick<PlainStyle, Names>;

type GroupProps = {
  flex: PlainProps<
    | 'flexDirection'
    | 'alignItems'
    | 'alignContent'
    | 'alignSelf'
    | 'justifyContent'
    | 'flex'
    | 'flexWrap'
    | 'flexGrow'
    | 'flexShrink'
  > & { flexBasis?: Length; gap?: Space; rowGap?: Space; columnGap?: Space };
  /**
   * Names in the size table other than these three take a Length without being listed. A new plain
   * name must be added both here and in the Exclude.
   */
  size: PlainProps<'aspectRatio' | 'overflow' | 'display'> & {
    [Name in Exclude<keyof typeof size, 'aspectRatio' | 'overflow' | 'display'>]?: Length;
  };
  color: { color?: ColorValue; backgroundColor?: ColorValue; bg?: ColorValue; opacity?: number };
  spacing: { [Name in keyof typeof spacing]?: Space };
  /**
   * Names that end in Color, such as borderTopColor, take a colour. The others take pixels only,
   * no percentages.
   */
  border: PlainProps<'borderStyle'> & {
    [Name in Exclude<keyof typeof border, 'borderStyle'>]?: Name extends `${string}Color`
      ? ColorValue
      : Pixels;
  };
  position: PlainProps<'position' | 'zIndex'> & { top?: Space; right?: Space; bottom?: Space; left?: Space };
  text: PlainProps<'textAlign'> & {
    fontSize?: FontSize | Pixels;
    letterSpacing?: Pixels;
    lineHeight?: Pixels;
  };
};

/**
 * Turns a union into an intersection: each member becomes a function's parameter, and a type that
 * suits all those functions must have the props of all members. So `StyleProps<'color' | 'text'>`
 * has the props of both groups.
 */
type Intersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  member: infer All,
) => void
  ? All
  : never;

/** The style props of some groups, such as `StyleProps<'spacing' | 'color'>`. */
export type StyleProps<Names extends Group> = Intersection<{ [Name in Names]: GroupProps[Name] }[Names]>;

/**
 * React Native wants pixels as numbers, so "16px" becomes 16. Numbers, "50%" and "auto" pass
 * unchanged.
 */
const pixels = (value: unknown) =>
  typeof value === 'string' && value.endsWith('px') ? Number.parseFloat(value) : value;

function resolve(kind: Kind, value: unknown, theme: Theme) {
  if (kind === 'color') return resolveColor(theme.colors, value as ColorValue);
  // A token is looked up first, and a value that is no token is read as a length. With `??`, a
  // token whose size is 0 still counts.
  if (kind === 'space') return theme.space[value as SpaceToken] ?? pixels(value);
  return kind === 'length' ? pixels(value) : value;
}

/** The pixels of a font size, which may be a token, a number or "16px". */
const fontPixels = (value: FontSize | Pixels, theme: Theme) =>
  value in fontSizes ? theme.fontSizes[value as FontSize] : (pixels(value) as number);

/**
 * Makes a function that separates a component's style props from its other props. Props that are null or undefined have
 * no effect.
 */
export function stylePropsOf<Names extends Group>(...names: Names[]) {
  // Merged once here, not at each split, so the returned function only has to look names up.
  const rules: Partial<Record<string, Rule>> = Object.assign({}, ...names.map((name) => groups[name]));

  return function splitStyleProps<Props extends object>(props: Props, theme: Theme) {
    const style: Record<string, unknown> = {};
    const rest: Record<string, unknown> = {};
    // Props apply in their own order: if both `bg` and `backgroundColor` are given, the later one
    // wins.
    for (const [name, value] of Object.entries(props)) {
      const rule = rules[name];
      if (!rule) rest[name] = value;
      else if (value !== undefined && value !== null) {
        const [kind, member] = rule;
        // typeSize returns a set of styles, so they are merged in, not stored under one member.
        if (kind === 'font') Object.assign(style, typeSize(fontPixels(value, theme)));
        else style[member] = resolve(kind, value, theme);
      }
    }
    return {
      style: style as ViewStyle & TextStyle,
      rest: rest as Omit<Props, keyof StyleProps<Names>>,
    };
  };
}
