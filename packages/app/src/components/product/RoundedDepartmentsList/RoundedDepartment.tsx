/*
 * Draws one department as a pressable round picture with its name on a single line below. The
 * caller decides what a press does and may add link props; the frame's colours come from the
 * theme's `departmentsCarousel` settings.
 */
import { useTheme } from '~/theme/ThemeContext';
import { Container } from '~/components/kit/Container/Container';
import { ProductImage } from '../ProductImage/ProductImage';
import { Text } from '~/components/kit/Text/Text';
import type { LinkProps } from '~/navigation/useLink';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { sizes, styles } from './RoundedDepartmentStyles';

type RoundedDepartmentProps = {
  name: string;
  avatarImage?: string | null;
  link?: LinkProps;
  onPress: () => void;
};

export function RoundedDepartment({ name, avatarImage, link, onPress }: RoundedDepartmentProps) {
  const { colorScheme } = useTheme().components.departmentsCarousel;
  // `link` is spread before `hitSlop`, `onPress` and `style`, so it can't replace those three.
  return (
    <Touchable accessibilityLabel={null} {...link} hitSlop={0} onPress={onPress} style={styles.department}>
      <Container colorScheme={colorScheme} schemeMode="light" style={styles.frame}>
        <ProductImage imageUrl={avatarImage} size={sizes.frame} missingSize={36} />
      </Container>
      <Text raw fontWeight="500" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </Touchable>
  );
}
