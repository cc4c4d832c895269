import { PixelRatio, useWindowDimensions } from 'react-native';
import { Container } from '../../../components/Container/Container';
import { Text } from '../../../components/Text/Text';
import { Icons } from '../../../resources/icons/Icons';

const { splash: Logo } = Icons;

/** Opens in place of the app while the retailer runs neither half of it. */
export function Unavailable() {
  const width = useWindowDimensions().width / 2;
  return (
    <Container flex={1} alignItems="center" justifyContent="center" mx="t5" pb="t5">
      <Container
        flex={1}
        minHeight={(width * 0.65) / PixelRatio.get()}
        maxHeight={width}
        width={width}
        my="50px"
        mx="24px"
      >
        <Logo width="100%" height="100%" />
      </Container>
      <Text role="heading" color="black" fontSize="4xl" textAlign="center" mx="t8" mb="t5/2">
        screen.unavailable.title
      </Text>
      <Text fontSize="lg" textAlign="center">
        screen.unavailable.subtitle
      </Text>
    </Container>
  );
}
