/*
 * Loads the banners of the favorite unit and shows them in the header carousel. A press is tracked
 * and then opened through `bannerLink`, which depends on whether the customer is logged in.
 */
import { Container } from '~/components/kit/Container/Container';
import { ImageNotFound } from '~/components/kit/ImageNotFound/ImageNotFound';
import { Banner } from '~/components/home/Banner';
import { HeaderBanners } from '~/components/home/HeaderBanners';
import { useBrokenPictures } from '~/components/home/useBrokenPictures';
import { useAskAgain } from '~/contexts/connection/useAskAgain';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useTrackUserClick } from '~/contexts/tracking/trackUser';
import { useClubBannerQuery, type ClubBanner } from '~/graphql/clubOffers/clubBanner';
import { useOpenLink } from '~/navigation/useOpenLink';
import { bannerLink } from '../bannerLink';

/**
 * One shared array, so that `banners` keeps its identity across renders without data.
 */
const none: ClubBanner[] = [];

/** The banners of the chosen unit. */
export function ExpandedBanners() {
  const { favoriteUnit, isLoggedIn } = useConsumer();
  const unit = favoriteUnit?.id_erp ?? '';
  const { data, loading, error, refetch } = useClubBannerQuery({
    variables: { unit },
    skip: !unit,
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: false, // so that no placeholder shows while a failed request is repeated
  });
  // Only a failed request is offered for repetition. A repeated failure is swallowed here, as
  // `error` already tells of it.
  useAskAgain(Boolean(error), () => refetch().catch(() => {}));
  const { isShown, noteBroken } = useBrokenPictures();
  const { trackUserClick } = useTrackUserClick();
  const openLink = useOpenLink();

  const banners = data?.banners ?? none;
  function open(banner: ClubBanner) {
    // Tracking follows the type sent by the server, not the target: an external banner for
    // `ConfigUserData` counts as external although it opens an internal screen.
    const clickTargetType = banner.type === 'INTERNAL' ? 'INTERNAL_BANNER' : 'EXTERNAL_BANNER';
    void trackUserClick({ clickTargetId: banner._id, clickTargetType });
    openLink(bannerLink(banner, isLoggedIn));
  }

  // Without banners, also after a failure, the block takes up no room.
  if (!loading && !banners.length) return null;
  // A banner whose picture is broken keeps its slot and shows a notice, so the labels of the
  // others, counted from 1, do not shift. A banner without a link gets no `onPress`.
  return (
    <HeaderBanners
      isLoading={loading}
      banners={banners}
      idOf={({ _id }) => _id}
      renderBanner={(banner) =>
        isShown(banner.image_url) ? (
          <Banner
            uri={banner.image_url}
            label={`Banner ${banners.indexOf(banner) + 1}`}
            onPress={banner.link ? () => open(banner) : undefined}
            onError={() => noteBroken(banner.image_url!)}
          />
        ) : (
          <Container height="100%" justifyContent="center" bg="white">
            <ImageNotFound size={90} />
          </Container>
        )
      }
    />
  );
}
