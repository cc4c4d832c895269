/*
 * Draws the bar under a flyer's pages, with a counter and a strip of thumbnails. It holds no page
 * state of its own: the parent passes the index in, a tap goes out through `onSelectChange`, and
 * the new index then moves both the highlight and the strip.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Image } from '~/components/kit/Image/Image';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { translate } from '~/i18n/translate';
import { space } from '~/theme/tokens';

/**
 * Used by the style and by the scroll offset, so that both agree on the width of a thumbnail.
 */
const thumbnail = { width: 70, height: 90 };

interface FlyerFooterProps {
  /** The addresses of the pages' thumbnails. */
  pages: readonly (string | null | undefined)[];
  /** The index of the page in view. */
  currentFlyer: number;
  /**
   * Receives the zero-based index of the tapped thumbnail.
   */
  onSelectChange: (index: number) => void;
}

/** The number of the page in view, and thumbnails that lead to all pages. */
export function FlyerFooter({ pages, currentFlyer, onSelectChange }: FlyerFooterProps) {
  const { bottom } = useSafeAreaInsets();
  const strip = useRef<ScrollView>(null);
  // With reduced motion the strip jumps to its place instead of gliding.
  const isStill = useReducedMotion();
  useEffect(() => {
    // the previous page's thumbnail stays in view
    const x = (currentFlyer - 1) * (thumbnail.width + space.t2);
    // Index 3 gives twice a thumbnail and its gap, which is the left edge of thumbnail 2. Index 0
    // gives a negative offset, which is raised to 0, the same as for index 1.
    strip.current?.scrollTo({ x: Math.max(0, x), animated: !isStill });
  }, [currentFlyer, isStill]);

  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <Text raw fontSize="2xl" fontWeight="600" color="white" textAlign="center" style={styles.counter}>
        {currentFlyer + 1}/{pages.length}
      </Text>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {pages.map((uri, index) => {
          // Besides the border and opacity, the state is given to screen readers, for whom the
          // highlight alone says nothing.
          const isCurrent = index === currentFlyer;
          return (
            <Touchable
              key={index}
              accessibilityLabel={translate('accessibility.component.pagination.page', { page: index + 1 })}
              aria-current={isCurrent ? 'page' : undefined}
              accessibilityState={{ selected: isCurrent }}
              hitSlop={0}
              borderWidth={isCurrent ? 2 : 1}
              borderColor={isCurrent ? 'info.color' : 'gray.400'}
              onPress={() => onSelectChange(index)}
              style={[styles.thumbnail, !isCurrent && styles.other]}
            >
              <Image
                source={{ uri: uri ?? undefined }}
                aria-hidden
                resizeMode="cover"
                width="100%"
                height="100%"
              />
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The gap in `strip` must stay the one that the scroll offset adds, or the strip drifts further
 * off with each page. Its height of 100 leaves 5 above and below a thumbnail of 90.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', backgroundColor: '#000' },
  counter: { flexShrink: 0, minWidth: 76, paddingHorizontal: space.t3 },
  strip: { alignItems: 'center', gap: space.t2, height: 100, paddingRight: space.t2 },
  thumbnail: { ...thumbnail, borderRadius: 4, overflow: 'hidden' },
  other: { opacity: 0.55 },
});
