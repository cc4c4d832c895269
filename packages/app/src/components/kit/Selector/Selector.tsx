/*
 * Draws a row of tabs and, below it, the element of the selected one. The selection is the
 * caller's index if there is one, otherwise the last press kept in state. That one index decides a
 * segment's colours, its lock while loading, the place of the spinner and the content shown.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { CompositionColor } from '~/graphql/enums';
import { useTheme } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { Card } from '../Card/Card';
import { Container } from '../Container/Container';
import { Spinner } from '../Spinner/Spinner';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

type SelectorProps = {
  /** The segments; the `element` of the selected one shows below the bar. */
  options: readonly { title: string; element?: ReactNode }[];
  onChange?: (index: number) => void;
  /**
   * Read at the first render only: a later change doesn't move the selection.
   */
  initialIndex?: number;
  /** For callers that keep the selection themselves: the bar then selects this segment, whatever is pressed. */
  selectedIndex?: number;
  activeColor?: CompositionColor;
  /** The selected segment shows a spinner, and the others can't be pressed. */
  loading?: boolean;
  /**
   * Puts the bar in a card and drops the bar's own margin and padding.
   */
  card?: boolean;
};

/** A bar of segments, one of them selected, and its content. */
export function Selector({
  options,
  onChange,
  initialIndex = 0,
  selectedIndex,
  activeColor = 'SECONDARY',
  loading = false,
  card = false,
}: SelectorProps) {
  const [pressed, setPressed] = useState(initialIndex);
  // A `selectedIndex` of 0 counts as given, because only null and undefined fall back to the
  // press.
  const selected = selectedIndex ?? pressed;
  const { client } = useTheme().colors;
  // Each value other than 'PRIMARY' gets the secondary colours.
  const active = activeColor === 'PRIMARY' ? client.primary : client.secondary;

  const bar = (
    <Container
      role="tablist"
      flexDirection="row"
      bg="gray.200"
      borderRadius={25}
      {...(!card && { mb: 't5/2', p: 't1/2' })}
    >
      {options.map(({ title }, index) => {
        const isSelected = index === selected;
        return (
          <Touchable
            key={index}
            role="tab"
            aria-selected={isSelected}
            accessibilityLabel={title}
            disabled={loading && !isSelected}
            onPress={() => {
              // The press is stored even if the caller keeps the selection; it shows only once
              // `selectedIndex` is undefined. `onChange` also runs for a press on the segment that
              // is already selected, so callers can't take a call as a change.
              setPressed(index);
              onChange?.(index);
            }}
            style={[
              styles.segment,
              isSelected && { backgroundColor: active.backgroundColor },
              loading && !isSelected && styles.locked,
            ]}
          >
            <Text
              textAlign="center"
              fontWeight={isSelected ? '600' : '500'}
              color={isSelected ? active.color : undefined}
            >
              {title}
            </Text>
            {isSelected && loading && <Spinner color={active.color} style={styles.spinner} />}
          </Touchable>
        );
      })}
    </Container>
  );

  // An index outside `options` selects no segment and shows no content, without an error.
  return (
    <>
      {card ? <Card p="t2">{bar}</Card> : bar}
      {options[selected]?.element}
    </>
  );
}

const styles = StyleSheet.create({
  segment: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    paddingVertical: space.t1,
    paddingHorizontal: space.t2,
    borderRadius: 25,
  },
  locked: { opacity: 0.3 },
  spinner: { marginLeft: space.t2 },
});
