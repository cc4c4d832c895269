import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTheme } from '../../theme/ThemeContext';
import { space } from '../../theme/tokens';
import { Container } from '../Container/Container';
import { Image } from '../Image/Image';
import { ImageNotFound } from '../ImageNotFound/ImageNotFound';
import { Text } from '../Text/Text';
import { Touchable } from '../Touchable/Touchable';
import { sizes } from './sizes';

type RoundedDepartmentProps = {
  name: string;
  /**
   * Null, undefined and an empty string all lead to the drawing for a missing image.
   */
  avatarImage?: string | null;
  onPress: () => void;
};

export function RoundedDepartment({ name, avatarImage, onPress }: RoundedDepartmentProps) {
  const { colorScheme } = useTheme().components.departmentsCarousel;
  // Holds the address that failed instead of a plain flag. When the parent passes another address
  // the two differ, so the new picture is tried without any reset.
  const [brokenImage, setBrokenImage] = useState<string>();
  return (
    <Touchable accessibilityLabel={null} hitSlop={0} onPress={onPress} style={styles.department}>
      <Container colorScheme={colorScheme} schemeMode="light" style={styles.frame}>
        {avatarImage && avatarImage !== brokenImage ? (
          <Image
            source={{ uri: avatarImage }}
            resizeMode="contain"
            aria-hidden
            onError={() => setBrokenImage(avatarImage)}
            style={styles.picture}
          />
        ) : (
          <ImageNotFound size={36} withLabel={false} />
        )}
      </Container>
      <Text raw fontSize="xs" fontWeight="500" numberOfLines={1}>
        {name}
      </Text>
    </Touchable>
  );
}

/**
 * Half the side as the radius makes the square frame a circle, and the hidden overflow cuts the
 * equally large picture to it. The sizes are shared through `sizes`, so the frame, its radius and
 * the picture change together.
 */
const styles = StyleSheet.create({
  department: {
    minWidth: sizes.width,
    minHeight: sizes.height,
    paddingHorizontal: space.t1,
    alignItems: 'center',
  },
  frame: {
    width: sizes.frame,
    height: sizes.frame,
    marginBottom: space.t1,
    borderRadius: sizes.frame / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  picture: { width: sizes.frame, height: sizes.frame },
});
