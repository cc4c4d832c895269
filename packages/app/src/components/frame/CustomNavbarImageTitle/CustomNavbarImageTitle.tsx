/*
 * Draws an image as a header's title, sized from the window, the safe area and the default header
 * height. The address comes from the prop or else from the app's configuration, and a drawn logo
 * in the header's colour is the fallback.
 */
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useApp } from '~/contexts/app/AppProvider';
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';
import { useIsCramped } from '~/hooks/useIsCramped';
import { LineLogo } from '~/resources/logos';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { getDefaultHeaderHeight } from '~/navigation/library';

/** The width of a header's back button, with its text and without. */
const buttonWidth = { usual: 84, cramped: 44 };

/** The retailer's logo as a header's title. It leaves room for the header's buttons. */
export function CustomNavbarImageTitle({ imageUrl }: { imageUrl?: string }) {
  const { configuration } = useApp();
  const { header } = useTheme().components;
  const { composeClientColors } = useColorScheme();
  const { top } = useSafeAreaInsets();
  const frame = useWindowDimensions();
  // Taken off on both sides: a window 390 wide leaves 390 - 2 * 84 = 222 for the logo, or 302 when
  // cramped.
  const besideLogo = buttonWidth[useIsCramped() ? 'cramped' : 'usual'];
  const headerHeight = getDefaultHeaderHeight(frame, false, top);
  // With `||` an empty address counts as none and the next source is tried.
  const uri = imageUrl || configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar || undefined;
  return (
    <Container>
      <Image
        source={{ uri }}
        aria-hidden
        resizeMode="contain"
        height={headerHeight - top - 8}
        aspectRatio={4}
        maxWidth={frame.width - 2 * besideLogo}
        fallback={<LineLogo width="100%" height="100%" color={composeClientColors(header)?.color} />}
      />
    </Container>
  );
}
