/*
 * Draws one pressable tag in one of three colour sets, inside an outer view that provides the
 * spacing. The press props go to the Touchable, while onLayout goes to the outer view, so a caller
 * that measures tags learns how much of the row each one takes up.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Text } from '~/components/kit/Text/Text';
import { Touchable, type TouchableProps } from '~/components/kit/Touchable/Touchable';
import type { ColorPath } from '~/theme/colors';
import { makeStyles } from '~/theme/ThemeContext';
import { radius, space } from '~/theme/tokens';
import { platformSwitch } from '~/platform/platformSwitch';

/**
 * The style is left out because the component sets it, and onLayout is declared anew because it
 * belongs to the outer view.
 */
type VariantTagProps = Omit<TouchableProps, 'children' | 'onLayout' | 'style'> & {
  children: ReactNode;
  onLayout?: ViewProps['onLayout'];
  variant?: 'primary' | 'secondary' | 'default';
};

/**
 * The Record type makes a new variant fail to compile until it has a text colour here.
 */
const textColors: Record<NonNullable<VariantTagProps['variant']>, ColorPath> = {
  primary: 'client.primary.color',
  secondary: 'client.secondary.color',
  default: 'gray.500',
};

/** A tag that can be pressed. Its text comes from the server and isn't translated. */
export function VariantTag({ children, onLayout, variant = 'default', ...press }: VariantTagProps) {
  const styles = useStyles();
  return (
    <View onLayout={onLayout} style={styles.place}>
      <Touchable {...press} style={[styles.tag, styles[variant]]}>
        <Text raw fontSize="md" fontWeight="600" color={textColors[variant]}>
          {children}
        </Text>
      </Touchable>
    </View>
  );
}

/**
 * The space between tags is padding because a measured width includes padding but not margin. With
 * a padding of 6, a tag 80 wide would report 92. The maximum width keeps a long name within its
 * row.
 */
const useStyles = makeStyles(({ components: { tag } }) => ({
  place: { maxWidth: '100%', marginBottom: space.t5, paddingHorizontal: space['t3/2'] },
  tag: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: platformSwitch({ mobile: space['t1/2'], web: space.t2 }),
    paddingHorizontal: space.t2,
    borderRadius: platformSwitch({ mobile: radius.control, web: radius.panel }),
  },
  primary: { backgroundColor: tag.variants.primary.backgroundColor },
  secondary: { backgroundColor: tag.variants.secondary.backgroundColor },
  default: { backgroundColor: tag.variants.default.backgroundColor },
}));
