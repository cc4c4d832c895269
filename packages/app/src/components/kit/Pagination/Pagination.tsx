/*
 * Shows a row of page buttons, with dots for the pages left out and a control at either end for
 * the previous and next page. It keeps no page of its own: a press only calls back, and the row
 * changes when the caller passes a new `currentPage`.
 */
import { StyleSheet, View } from 'react-native';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import { translate } from '~/i18n/translate';
import { useTheme } from '~/theme/ThemeContext';
import { space } from '~/theme/tokens';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { Button } from '../Button/Button';
import { Text } from '../Text/Text';
import { PageButton } from './PageButton';
import { DOTS, usePaginationRange } from './usePaginationRange';

type PaginationProps = {
  /** Pages count from 1. */
  currentPage: number;
  totalPages: number;
  onPressPrevButton: () => void;
  onPressNextButton: () => void;
  /**
   * Runs for the current page's button as well, so the caller may receive the page it already
   * shows.
   */
  onPressPageButton: (page: number) => void;
};

/**
 * On page 1 of 5 only the next control appears, on page 5 only the previous one, and on page 3
 * both.
 */
export function Pagination({
  currentPage,
  totalPages,
  onPressPrevButton,
  onPressNextButton,
  onPressPageButton,
}: PaginationProps) {
  // Holds page numbers and `DOTS` entries. Numbers serve as keys, while dots are keyed by their
  // place in the row.
  const range = usePaginationRange(totalPages, currentPage);
  // Nothing is drawn while the current page is 0, or when the range has fewer than two entries and
  // so leads nowhere. The hook above has to run before this return.
  if (!currentPage || range.length < 2) return null;
  return (
    <View role="navigation" style={styles.pages}>
      {currentPage > 1 && <ControlButton name="prev" onPress={onPressPrevButton} />}
      {range.map((page, place) =>
        page === DOTS ? (
          <Text key={`dots ${place}`} raw>
            …
          </Text>
        ) : (
          <PageButton
            key={page}
            page={page}
            isCurrent={page === currentPage}
            onPress={() => onPressPageButton(page)}
          />
        ),
      )}
      {currentPage < totalPages && <ControlButton name="next" onPress={onPressNextButton} />}
    </View>
  );
}

function ControlButton({ name, onPress }: { name: 'prev' | 'next'; onPress: () => void }) {
  // On narrow screens only the chevron shows, and the accessibility label still gives the button
  // its name.
  const hasLabel = useBreakpointValue({ base: false, sm: false, md: true });
  const { backgroundColor, borderColor } = useTheme().components.pagination.controlButton;
  // The chevron comes first in the markup for both directions. Reversing the row puts it after the
  // text for the next page, so that it points outwards on either side.
  const isPrevious = name === 'prev';
  return (
    <Button
      size="sm"
      borderWidth="1px"
      borderColor={borderColor}
      bgColor={backgroundColor}
      accessibilityLabel={translate(`component.pagination.${name}`)}
      testID={`${name}Pagination`}
      onPress={onPress}
    >
      <View style={[styles.control, !isPrevious && styles.reversed]}>
        <AwesomeIcon icon={isPrevious ? 'chevron-left' : 'chevron-right'} size="md" color="gray.700" />
        {hasLabel && (
          <Text fontSize="md" fontWeight="500" color="gray.700">
            {`component.pagination.${name}`}
          </Text>
        )}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  pages: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    paddingVertical: space.t2,
  },
  control: { flexDirection: 'row', alignItems: 'center', gap: space.t1 },
  reversed: { flexDirection: 'row-reverse' },
});
