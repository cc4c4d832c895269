import { useApp } from '~/contexts/app/AppProvider';
import { useTheme } from '~/theme/ThemeContext';
import { Container } from '~/components/kit/Container/Container';
import { Image } from '~/components/kit/Image/Image';

/** The retailer's logo at the top of a home; nothing where the retailer has none. */
export function Logo() {
  const { configuration } = useApp();
  const { colorScheme } = useTheme().components.header;
  const uri = configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  if (!uri) return null;
  return (
    <Container colorScheme={colorScheme}>
      <Image source={{ uri }} resizeMode="contain" height={40} aria-hidden />
    </Container>
  );
}
