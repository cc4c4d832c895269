/*
 * Follows the retailer's colours through `themeOf` into component schemes, then uses the finished
 * theme to turn style props into plain styles. The mocked `readTag` supplies the build's colours
 * to these tests, so expected defaults depend on its table as well as on each test's input. The
 * scheme table checks `composeColorScheme` on its own, without a theme.
 */
import type { CompositionColor } from '~/graphql/enums';
import { composeColorScheme, ECompositeColorScheme } from './colorScheme';
import { resolveColor } from './colors';
import { stylePropsOf } from './styleProps';
import { themeOf } from './theme';

// Jest hoists this call above the imports, so the theme modules get the mocked tags even if they
// read them while loading. The lone quotation mark stands for a tag that holds no usable colour,
// and a key outside the table gives null.
jest.mock('~/platform/readTag', () => ({
  readTag: (key: string) =>
    ({ PRIMARY_COLOR: '"', PRIMARY_COLOR_TEXT: '#111111', SECONDARY_COLOR: '' })[key] ?? null,
}));

test('without a configuration the colours are the build’s, or else white and black', () => {
  const { client } = themeOf().colors;
  expect(client.primary).toEqual({ backgroundColor: '#ffffff', color: '#111111' });
  expect(client.secondary).toEqual({ backgroundColor: '#ffffff', color: '#000000' });
  expect(client.composition).toBe('PRIMARY');
});

test('each field that the server leaves out has its default', () => {
  const { colors, components } = themeOf({
    primary: '#0B6B43',
    primaryText: null,
    composition: {
      components: [
        { name: 'HEADER', value: 'SECONDARY' },
        { name: 'BANNERS', value: null },
      ],
    },
  });
  // `primaryText: null` counts as left out: the build's #111111 is used, not the black of last
  // resort.
  expect(colors.client.primary).toEqual({ backgroundColor: '#0B6B43', color: '#111111' });
  expect(components.header.colorScheme).toBe('SECONDARY');
  // `webHeader` isn't in the list but follows HEADER. BANNERS, listed with null, and the unlisted
  // product cards both get PRIMARY.
  expect(components.webHeader.colorScheme).toBe('SECONDARY');
  expect(components.banners.colorScheme).toBe('PRIMARY');
  expect(components.productCards.colorScheme).toBe('PRIMARY');
});

// The columns are scheme, mode, reversal and result. Reversing swaps PRIMARY and SECONDARY, and
// the mode is added to the swapped name: PRIMARY, dark, reversed gives SECONDARY_DARK. MINIMAL
// takes neither.
test.each<[CompositionColor, 'light' | 'dark' | undefined, boolean, ECompositeColorScheme]>([
  ['MINIMAL', 'dark', true, 'MINIMAL'],
  ['PRIMARY', undefined, false, 'PRIMARY'],
  ['PRIMARY', 'dark', false, 'PRIMARY_DARK'],
  ['PRIMARY', 'dark', true, 'SECONDARY_DARK'],
  ['SECONDARY', undefined, true, 'PRIMARY'],
  ['SECONDARY', 'light', true, 'PRIMARY_LIGHT'],
])('%s, %s, reversed %s is %s', (colorScheme, schemeMode, reverseScheme, scheme) => {
  expect(composeColorScheme({ colorScheme, schemeMode, reverseScheme })).toBe(scheme);
});

test('style props resolve tokens and colour paths, and use other values as they are', () => {
  const theme = themeOf({ secondary: '#FFC233' });
  const split = stylePropsOf('spacing', 'color', 'size', 'text');
  const { style, rest } = split(
    {
      mt: 't3/2',
      p: 10,
      px: '16px',
      bg: 'client.secondary.backgroundColor',
      width: '50%',
      fontSize: 'lg',
      mb: undefined,
      testID: 'card',
      flex: 1,
    },
    theme,
  );
  // The size `lg` brings its whole type size: 18, a line height of 18 + 6 = 24 and no letter
  // spacing, as it is below 30. `toEqual` treats an undefined property as missing, so `mb` may be
  // either.
  expect(style).toEqual({
    marginTop: 6,
    padding: 10,
    paddingHorizontal: 16,
    backgroundColor: '#FFC233',
    width: '50%',
    fontSize: 18,
    lineHeight: 24,
    letterSpacing: 0,
  });
  // `flex` belongs to none of the four groups given to `stylePropsOf`, so it is passed on like
  // `testID`.
  expect(rest).toEqual({ testID: 'card', flex: 1 });
  expect(resolveColor(theme.colors, 'rgba(0, 0, 0, 0.1)')).toBe('rgba(0, 0, 0, 0.1)');
});
