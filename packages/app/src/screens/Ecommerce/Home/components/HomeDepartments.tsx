/*
 * Lays the departments on the header's colour scheme, with a gradient that depends on the flag set
 * by ExpandedBanners through useHome.
 */
import { widestContent } from '~/components/home/widestContent';
import { Container } from '~/components/kit/Container/Container';
import { LinearContainer } from '~/components/kit/LinearContainer/LinearContainer';
import { RoundedDepartmentsList } from '~/components/product/RoundedDepartmentsList/RoundedDepartmentsList';
import { useTheme } from '~/theme/ThemeContext';
import { useHome } from '../HomeProvider';

/** The departments. If no banners are above them, the header's colour fades out behind them. */
export function HomeDepartments() {
  // ExpandedBanners passes the same flag on negated, so the gradient is drawn either behind the
  // banners or here, not in both places.
  const { storeHasBanners } = useHome();
  const { colorScheme } = useTheme().components.header;
  return (
    <LinearContainer colorScheme={colorScheme} disableGradient={storeHasBanners}>
      <Container width="100%" maxWidth={widestContent} alignSelf="center" pt="t3">
        <RoundedDepartmentsList />
      </Container>
    </LinearContainer>
  );
}
