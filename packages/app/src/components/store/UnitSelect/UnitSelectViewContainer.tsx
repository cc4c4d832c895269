/*
 * Shows either a placeholder or a pressable line with the unit's name. `useUnitSelect` supplies
 * the unit and tells when its id has settled; `loading` can hold the placeholder longer. The
 * number of offers then decides both the title and the alignment.
 */
import { StyleSheet } from 'react-native';
import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { space } from '~/theme/tokens';
import { useUnitSelect } from './useUnitSelect';

interface UnitSelectViewContainerProps {
  loading?: boolean;
  /** How many offers the unit has; without any, only its name shows. */
  records?: number;
  onTouch?: (isTouched: true) => void;
}

/** A line with the name of the customer's club unit; a press lets them choose another. */
export function UnitSelectViewContainer({
  loading = false,
  records = 0,
  onTouch,
}: UnitSelectViewContainerProps) {
  const { unit, shimmerHide } = useUnitSelect();
  if (loading || !shimmerHide) return <Shimmer shape={placeholder} />;

  // The text is trimmed because the spaces around it are added here and in the line below: 3
  // offers give "3", one space and the text.
  const title = records
    ? `${records} ${textOf('component.club.unit_selected.offers').trim()}`
    : textOf('component.club.unit_selected.store_title');
  // Without a unit the placeholder also goes after its 200 ms, so the line can appear with an
  // empty name.
  const name = unit?.name ?? '';
  return (
    <Touchable
      accessibilityLabel={`${textOf('accessibility.component.club.home.unit_select')}. ${title} ${name}`}
      testID="homeUnitSelect"
      onPress={() => onTouch?.(true)}
      style={[styles.line, !records && styles.centred]}
    >
      <Text raw numberOfLines={1} flexShrink={1}>
        {`${title} `}
        <Text raw fontSize="md" fontWeight="500" color="info.color" textDecoration="underline">
          {name.toUpperCase()}
        </Text>
      </Text>
      <AwesomeIcon icon="chevron-down" size="xs" color="info.color" />
    </Touchable>
  );
}

/**
 * The height equals the `minHeight` of the line, so a one-line text that replaces the placeholder
 * doesn't move what is below it.
 */
const placeholder = { height: 35, width: 'auto', marginHorizontal: 12 } as const;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space['t3/2'],
    minHeight: 35,
    paddingHorizontal: 10,
  },
  centred: { justifyContent: 'center' },
});
