/*
 * Shows the configured navbar image, 40 high, on the header's colour scheme, with a drawn logo as
 * the fallback.
 */
import { useApp } from '~/contexts/app/AppProvider';
import { LineLogo } from '~/resources/logos';
import { useColorScheme } from '~/theme/colorScheme';
import { useTheme } from '~/theme/ThemeContext';
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';

/** The retailer's logo at the top of a home; nothing where the retailer has none. */
export function Logo() {
  const { configuration } = useApp();
  const { header } = useTheme().components;
  const { composeClientColors } = useColorScheme();
  const uri = configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  // An empty address also ends here. The drawn logo therefore stands in only for a configured
  // image, never for a missing setting.
  if (!uri) return null;
  return (
    <Container colorScheme={header.colorScheme}>
      <Image
        source={{ uri }}
        resizeMode="contain"
        height={40}
        aria-hidden
        fallback={<LineLogo height="100%" color={composeClientColors(header)?.color} />}
      />
    </Container>
  );
}
