import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { makeStyles } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';

export type PillVariant = 'primary' | 'secondary';

interface PillProps {
  /** A translated text, not a key. */
  label: string;
  isSelected: boolean;
  /** Only one of the row's pills can be selected. */
  isOneOfMany?: boolean;
  /** The colours of a selected pill. */
  variant?: PillVariant;
  onPress: () => void;
}

/** A round button for one of several choices in a row. */
export function Pill({ label, isSelected, isOneOfMany, variant = 'secondary', onPress }: PillProps) {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityLabel={null}
      {...(isOneOfMany
        ? { role: 'radio', 'aria-checked': isSelected, actsAtOnce: true, series: 'pills' }
        : { 'aria-pressed': isSelected, accessibilityState: { selected: isSelected } })}
      onPress={onPress}
      style={[styles.pill, isSelected && styles[variant]]}
    >
      <Text raw fontWeight="600" color={isSelected ? `client.${variant}.color` : 'gray.600'}>
        {label}
      </Text>
    </Touchable>
  );
}

const useStyles = makeStyles(({ components: { tag } }) => ({
  pill: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: radius.full,
    backgroundColor: tag.variants.default.backgroundColor,
  },
  primary: { backgroundColor: tag.variants.primary.backgroundColor },
  secondary: { backgroundColor: tag.variants.secondary.backgroundColor },
}));
