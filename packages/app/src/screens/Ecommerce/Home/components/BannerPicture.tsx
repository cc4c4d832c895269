import { Banner } from '~/components/home/Banner';
import { openable, type ActionLink } from '~/contexts/actionLink/actionTarget';
import { useActionAddress } from '~/contexts/actionLink/useActionAddress';
import type { StoreBanner } from '~/graphql/catalogue/ecommerceBanners';

type BannerPictureProps = {
  banner: StoreBanner;
  onAction: (action: ActionLink) => void;
  onError: () => void;
};

/** A banner of the shop. A press opens its action; without one that opens anything, the banner is only a picture. */
export function BannerPicture({ banner, onAction, onError }: BannerPictureProps) {
  const { media, name } = banner;
  const action = openable(banner.action);
  const addressOf = useActionAddress();
  return (
    <Banner
      uri={media?.path}
      label={name || 'Banner'}
      link={addressOf(action)}
      onPress={action ? () => onAction(action) : undefined}
      onError={onError}
    />
  );
}
