import { Children, type ReactNode } from 'react';
import { Text as NativeText, type TextProps as NativeTextProps, type TextStyle } from 'react-native';
import { translate, type TextParameters } from '~/i18n/translate';
import { useColorScheme, type ColorSchemeProps } from '~/theme/colorScheme';
import { stylePropsOf, type StyleProps } from '~/theme/styleProps';
import { makeStyles, useTheme } from '~/theme/ThemeContext';
import { typeSize, type FontStyle, type FontWeight } from '~/theme/tokens';

export type TextProps = Omit<NativeTextProps, 'children'> &
  ColorSchemeProps &
  StyleProps<'flex' | 'spacing' | 'color' | 'size' | 'text'> & {
    /** A translation key or a text. Other children show unchanged. */
    children?: ReactNode;
    /** Shows the child as it is: no translation, no bold parts. */
    raw?: boolean;
    capitalize?: boolean;
    i18nProps?: TextParameters;
    fontWeight?: FontWeight;
    fontStyle?: FontStyle;
    textDecoration?: TextStyle['textDecorationLine'];
  };

const splitStyleProps = stylePropsOf('flex', 'spacing', 'color', 'size', 'text');

const useStyles = makeStyles(({ colors, fontSizes, fontWeights, fontStyles }) => ({
  text: { color: colors.gray[800], ...typeSize(fontSizes.sm) },
  ...fontWeights,
  ...fontStyles,
}));

const signAndNumber = /(R\$) (?=-?\d)/g;
const numberAndUnit = /(\d) (?=(?:[km]?g|[cm]?l|litros?|[ckm]?m|un)(?![\wÀ-ú]))/gi;

/** Keeps "R$ 7,90" and "250 g" on one line. */
const withWholeAmounts = (text: string) =>
  text.replace(signAndNumber, '$1\u00a0').replace(numberAndUnit, '$1\u00a0');
const withWholeAmountsIn = (child: ReactNode) =>
  typeof child === 'string' ? withWholeAmounts(child) : child;

/** Begins each word with a capital, except a unit after its number. */
const capitalized = (text: string) =>
  withWholeAmounts(text)
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

/** The text of a key. A key that names a whole group of texts is returned as it is. */
export function textOf(key: string, parameters?: TextParameters): string {
  const entry: unknown = translate(key, parameters);
  return typeof entry === 'string' ? entry : key;
}

/** A browser centres the last line of a cut text without its "…", which can then end outside the text's box. */
const withEllipsis = { overflowX: 'visible' } as object;

/** Shows every text of the app: it translates keys, and writes the parts between "**" marks in bold. */
export function Text({
  children,
  raw = false,
  capitalize,
  i18nProps,
  fontWeight = '400',
  fontStyle = 'normal',
  textDecoration,
  colorScheme,
  schemeMode,
  reverseScheme,
  compositeColorScheme,
  style,
  ...props
}: TextProps) {
  const styles = useStyles();
  const { composeClientColors } = useColorScheme();
  const pair = composeClientColors({ colorScheme, schemeMode, reverseScheme, compositeColorScheme });
  const { style: own, rest } = splitStyleProps(props, useTheme());

  const child = capitalize && typeof children === 'string' ? capitalized(children) : children;
  const parts =
    raw || typeof child !== 'string' ? undefined : textOf(child, i18nProps).split('**').map(withWholeAmounts);

  return (
    <NativeText
      {...rest}
      style={[
        styles.text,
        Number(rest.numberOfLines) > 1 && withEllipsis,
        pair && { color: pair.color },
        styles[fontWeight],
        styles[fontStyle],
        textDecoration && { textDecorationLine: textDecoration },
        style,
        own,
      ]}
    >
      {parts?.map((part, index) =>
        index % 2 ? (
          <NativeText key={index} style={styles['700']}>
            {part}
          </NativeText>
        ) : (
          part
        ),
      ) ?? (Array.isArray(child) ? Children.map(child, withWholeAmountsIn) : withWholeAmountsIn(child))}
    </NativeText>
  );
}
