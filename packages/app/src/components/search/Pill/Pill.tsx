import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { makeStyles } from '~/theme/ThemeContext';
import { radius } from '~/theme/tokens';

export type PillVariant = 'primary' | 'secondary';

interface PillProps {
  /** Shown as it stands: callers translate it. */
  label: string;
  isSelected: boolean;
  /** Its colours while it is selected. */
  variant?: PillVariant;
  onPress: () => void;
}

/** One of a row of choices. */
export function Pill({ label, isSelected, variant = 'secondary', onPress }: PillProps) {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityLabel={null}
      aria-pressed={isSelected}
      accessibilityState={{ selected: isSelected }}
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
