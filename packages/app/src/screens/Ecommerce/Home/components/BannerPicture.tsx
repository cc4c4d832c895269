import { Banner } from '~/components/home/Banner';
import type { ActionLink } from '~/contexts/actionLink/actionTarget';
import { useActionAddress } from '~/contexts/actionLink/useActionAddress';
import type { StoreBanner } from '~/graphql/catalogue/ecommerceBanners';

type BannerPictureProps = {
  banner: StoreBanner;
  onAction: (action: ActionLink) => void;
  onError: () => void;
};

/** A banner of the shop. A press opens its action. */
export function BannerPicture({ banner, onAction, onError }: BannerPictureProps) {
  const { media, action, name } = banner;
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
