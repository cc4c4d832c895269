/*
 * Draws the slides in a horizontal list that renders only those near the visible part, and brings
 * the slide at `currentIndex` to the middle when that index changes. A scroll to a slide without a
 * measured place fails and is tried again later through the same `show`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { styles } from './styles';
import type { Slide, SlidesProps } from './types';

export function Slides({ slides, initialCount, currentIndex, contentContainerStyle, empty }: SlidesProps) {
  const list = useRef<FlatList<Slide>>(null);
  // The waiting retry. The effect's cleanup cancels it, or a late retry would pull the list back
  // to the previous slide.
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isStill = useReducedMotion();

  const show = (index: number) =>
    list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: !isStill });

  // As an effect event it reads the latest `show`, so a change of the motion setting alone doesn't
  // scroll the list.
  const showCurrent = useEffectEvent(() => currentIndex && show(currentIndex));
  useEffect(() => {
    showCurrent();
    return () => clearTimeout(retry.current);
  }, [currentIndex]);

  return (
    <FlatList
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      data={slides}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => <View style={item.style}>{item.content}</View>}
      initialNumToRender={initialCount}
      windowSize={5}
      onScrollToIndexFailed={({ index }) => {
        // the list hasn't measured this slide yet
        retry.current = setTimeout(() => show(index), 500);
      }}
      ListEmptyComponent={empty}
      style={styles.strip}
      contentContainerStyle={[styles.content, contentContainerStyle]}
    />
  );
}
