/*
 * Draws one page number as a small square button, marked as current for both the eye and the
 * screen reader.
 */
import { translate } from '~/i18n/translate';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';

type PageButtonProps = { page: number; isCurrent: boolean; onPress: () => void };

export function PageButton({ page, isCurrent, onPress }: PageButtonProps) {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityLabel={translate('accessibility.component.pagination.page', { page })}
      {...{ 'aria-current': isCurrent ? 'page' : undefined }}
      testID={`pageButton-${page}`}
      // reaches as far as the next button
      hitSlop={{ top: space.t2, bottom: space.t2, left: space.t1, right: space.t1 }}
      onPress={onPress}
      style={[styles.page, isCurrent && styles.current]}
    >
      <Text
        raw
        fontWeight={isCurrent ? '600' : '500'}
        compositeColorScheme={isCurrent ? 'SECONDARY' : undefined}
      >
        {page}
      </Text>
    </Touchable>
  );
}

/**
 * Each button has its border from the start, transparent until the theme's style for the current
 * page is laid over it, so a style that only colours the border doesn't move the number. The
 * margin on either side equals the sideways `hitSlop`, so the touch areas of neighbours meet
 * without overlapping.
 */
const useStyles = makeStyles(({ components }) => ({
  page: {
    width: 30,
    height: 30,
    margin: space.t1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.control,
    borderWidth: 1,
    borderColor: 'transparent',
  },
  current: components.pagination.pageButton,
}));
