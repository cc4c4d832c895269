/*
 * Shows the same components once for each sample retailer. `Gallery` wraps its children in one
 * `ThemeContext` per retailer, so they take their colours from the nearest provider and need no
 * props for it. `Section` and `Row` arrange what a page puts inside.
 */
import { useState, type PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useFontsReady } from '~/theme/fonts';
import { themeOf, type Theme } from '~/theme/theme';
import { ThemeContext } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { retailers } from './retailers';

/**
 * Made once, when the module loads, so each theme stays the same object from render to render.
 * `enlarged`, in contrast, makes a new one whenever the gallery renders with large text.
 */
const themes = Object.entries(retailers).map(([name, colors]) => ({ name, theme: themeOf(colors) }));

/** The theme with text at 200 %. */
export const enlarged = (theme: Theme): Theme => ({
  ...theme,
  fontSizes: Object.fromEntries(
    Object.entries(theme.fontSizes).map(([token, size]) => [token, size * 2]),
  ) as Theme['fontSizes'],
});

/**
 * A page of components in the colours of each sample retailer: side by side where the window has room,
 * one below the other on a phone's width. A press on the title shows them with text at 200 %.
 */
export function Gallery({ title, children }: PropsWithChildren<{ title: string }>) {
  // Columns are as wide as the window, but at most 390: a window of 1200 has room for three in a
  // row (1170) and wraps the fourth, while one of 360 shows single columns of 360.
  const { width } = useWindowDimensions();
  // One state for all retailers: a press on any title enlarges every column, and the next press
  // turns them all back. Only the font sizes double, such as 16 to 32; the rest of the theme
  // stays.
  const [large, setLarge] = useState(false);
  useFontsReady();
  return (
    <ScrollView style={styles.page}>
      <View style={styles.retailers}>
        {themes.map(({ name, theme }) => (
          <ThemeContext key={name} value={large ? enlarged(theme) : theme}>
            <View style={[styles.retailer, { width: Math.min(width, 390) }]}>
              <Touchable accessibilityLabel="Texto a 200 %" onPress={() => setLarge(!large)} hitSlop={0}>
                <Container
                  colorScheme="PRIMARY"
                  px="t4"
                  py="t4"
                  flexDirection="row"
                  gap="t2"
                  alignItems="baseline"
                >
                  <Text raw fontSize="xl" fontWeight="700" colorScheme="PRIMARY" flex={1}>
                    {name}
                  </Text>
                  <Text raw colorScheme="PRIMARY">
                    {title}
                  </Text>
                </Container>
              </Touchable>
              <Container px="t4" pb="t10">
                {children}
              </Container>
            </View>
          </ThemeContext>
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The heading role lets a screen reader announce the title as a heading.
 */
export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Container mt="t4" gap="t2">
    <Text raw role="heading" fontSize="xs" fontWeight="600" color="gray.600">
      {title}
    </Text>
    {children}
  </Container>
);

/** Components beside each other; they wrap where the width is too small. */
export const Row = ({ children }: PropsWithChildren) => <View style={styles.row}>{children}</View>;

/**
 * `flexWrap` moves columns that don't fit to the next line. `overflow: 'hidden'` cuts off what is
 * wider than its column, so that it doesn't cover the neighbouring retailer.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f5' },
  retailers: { flexDirection: 'row', flexWrap: 'wrap' },
  retailer: { overflow: 'hidden' },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.t2 },
});
