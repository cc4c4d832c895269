/*
 * Joins the header's filter button, its dot and the sheet it opens. The filters belong to the
 * caller: they are passed on to the sheet, changes come back through `onApplyFilters`, and the dot
 * follows from the `filters` prop. Only whether the sheet is open is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { isFiltered } from './filters';
import { FilterSheet, type FilterSheetProps } from './FilterSheet';

/** The header's button for the filters. A dot on it says that the customer has changed one of them. */
export function Filter({
  filters,
  onApplyFilters,
  onOpen,
}: Omit<FilterSheetProps, 'onClose'> & { onOpen?: () => void }) {
  const { colorScheme } = useTheme().components.header;
  const { composeClientColors } = useColorScheme();
  const [isOpen, setOpen] = useState(false);

  const header = composeClientColors({ colorScheme });
  // The dot takes the header's scheme reversed, except that a `MINIMAL` header gives it `PRIMARY`.
  const badge = composeClientColors({
    colorScheme: colorScheme === 'MINIMAL' ? 'PRIMARY' : colorScheme,
    reverseScheme: true,
  });
  return (
    <View>
      <IconButton
        iconName="sliders"
        iconSize="2xl"
        iconColor={header?.color}
        accessibilityLabel="accessibility.component.filter.button"
        testID="filter"
        onPress={() => {
          // The caller hears of the press before the sheet is told to open.
          onOpen?.();
          setOpen(true);
        }}
      />
      {isFiltered(filters) && (
        <View
          testID="filterBadge"
          style={[styles.badge, { backgroundColor: badge?.backgroundColor, borderColor: header?.color }]}
        />
      )}
      <FilterSheet
        isOpen={isOpen}
        filters={filters}
        onApplyFilters={onApplyFilters}
        onClose={() => setOpen(false)}
      />
    </View>
  );
}

/**
 * A radius of 7 is more than half of 13, so the badge is a full circle. It takes no presses
 * itself, so it doesn't block the button where they overlap.
 */
const styles = StyleSheet.create({
  /** The border separates the dot from the icon behind it. */
  badge: {
    position: 'absolute',
    top: -9,
    right: -9,
    width: 13,
    height: 13,
    borderRadius: 7,
    borderWidth: 1.5,
    pointerEvents: 'none',
  },
});
