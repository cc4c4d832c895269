/*
 * Draws a logo sized to the navigation header, taking the address from the prop or else from the
 * app's configuration.
 */
import { getDefaultHeaderHeight } from '@react-navigation/elements';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useApp } from '../../contexts/app/AppProvider';
import { Container } from '../Container/Container';
import { Image } from '../Image/Image';

/** The retailer's logo as a header's title, clear of the header's edges. */
export function CustomNavbarImageTitle({ imageUrl }: { imageUrl?: string }) {
  const { configuration } = useApp();
  const { top } = useSafeAreaInsets();
  // This height includes the top inset, which is therefore taken off again below. A height of 111
  // with an inset of 47 leaves 111 - 47 - 8 = 56 for the image, and 224 for its width.
  const headerHeight = getDefaultHeaderHeight(useWindowDimensions(), false, top);
  // With || an empty address falls through to the next choice as well.
  const uri = imageUrl || configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar || undefined;
  return (
    <Container>
      <Image source={{ uri }} aria-hidden resizeMode="contain" height={headerHeight - top - 8} aspectRatio={4} />
    </Container>
  );
}
