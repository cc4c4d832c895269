/*
 * Lays out the club's home from independent blocks under a header. The screen is keyed by
 * `useDepartures`, so a change of that value mounts it afresh and drops the state held below it.
 * The offers are requested here and not in `OffersView`, because pulling to refresh and the
 * carousels must share one result.
 */
import { useReactiveState } from '~/client/useReactiveState';
import { selectedUnitIdReactiveVar } from '~/client/variables';
import { BlockBoundary } from '~/components/home/BlockBoundary';
import { HomeRefresh } from '~/components/home/HomeRefresh';
import { widestContent } from '~/components/home/widestContent';
import { Logo } from '~/components/frame/Logo/Logo';
import { Screen } from '~/components/frame/Screen/Screen';
import { Container } from '~/components/kit/Container/Container';
import { screenVariantProps } from '~/components/kit/LinearContainer/screenVariantProps';
import { MissingUnit } from '~/components/store/MissingPlace/MissingUnit';
import { useDepartures } from '~/contexts/session/useDepartures';
import { useTheme } from '~/theme/ThemeContext';
import { ExpandedBanners } from './components/ExpandedBanners';
import { OffersView } from './components/OffersView';
import { RedirectToLogin } from './components/RedirectToLogin';
import { SocialMedia } from './components/SocialMedia';
import { UnitSelector } from './components/UnitSelector';
import { useHomeOffers } from './useHomeOffers';

/** The club's home: the banners and offers of the chosen unit. */
export const ClubHome = () => <ClubHomeScreen key={useDepartures()} />;

function ClubHomeScreen() {
  const { colors, components } = useTheme();
  const { bgStatusBar } = screenVariantProps()[components.header.colorScheme];
  // Read reactively, so choosing another unit renders the screen again.
  const [unitId] = useReactiveState(selectedUnitIdReactiveVar);
  const offers = useHomeOffers();
  // The sticky index counts the children of `Screen`: `Logo` is 0, `RedirectToLogin` is 1 and
  // `UnitSelector` is 2. `RedirectToLogin` counts even when it renders nothing, but a child added
  // before the selector would shift the index.
  return (
    <Screen
      bgStatusBar={bgStatusBar}
      safeAreaBackgroundColor={bgStatusBar}
      isWide
      ScrollViewProps={{
        refreshControl: <HomeRefresh refresh={offers.refetch} />,
        stickyHeaderIndices: [2],
        contentContainerStyle: { flexGrow: 1, padding: 0, backgroundColor: colors.backgroundDefault },
      }}
    >
      <Logo />
      <RedirectToLogin />
      <UnitSelector />
      <BlockBoundary>
        <ExpandedBanners />
      </BlockBoundary>
      <Container width="100%" maxWidth={widestContent} alignSelf="center">
        <BlockBoundary>{unitId ? <OffersView {...offers} /> : <MissingUnit />}</BlockBoundary>
      </Container>
      <BlockBoundary>
        <SocialMedia />
      </BlockBoundary>
    </Screen>
  );
}
