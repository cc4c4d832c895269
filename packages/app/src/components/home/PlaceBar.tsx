/*
 * Draws a one-line button with an icon, a label and a downward chevron, all in the header's colour
 * scheme. The label is both the visible text and the spoken name.
 */
import { AwesomeIcon, type IconName } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useTheme } from '~/theme/ThemeContext';

interface PlaceBarProps {
  icon: IconName;
  label: string;
  /**
   * The bar holds no state, so the caller must pass a new label once the choice has changed. A
   * long label is cut to one line and shrinks, which leaves room for the chevron.
   */
  onPress: () => void;
}

/** Shows in a home's header which store the page is about; a press lets the customer choose another one. */
export function PlaceBar({ icon, label, onPress }: PlaceBarProps) {
  const { colorScheme } = useTheme().components.header;
  return (
    <Touchable
      accessibilityLabel={label}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap="t2"
      height={40}
      px="t4"
    >
      <AwesomeIcon icon={icon} size="sm" colorScheme={colorScheme} />
      <Text raw fontWeight="600" numberOfLines={1} flexShrink={1} colorScheme={colorScheme}>
        {label}
      </Text>
      <AwesomeIcon icon="chevron-down" size="xs" colorScheme={colorScheme} />
    </Touchable>
  );
}
