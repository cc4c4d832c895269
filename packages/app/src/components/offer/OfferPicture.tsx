import { Image } from '~/components/kit/Image/Image';
import { NotFoundOffer } from '~/resources/illustrations/NotFoundOffer';
import { useOffer } from './OfferProvider';

const missing = <NotFoundOffer width="100%" height="100%" aria-hidden />;

/** The offer's picture, or a drawing where it is missing. Screen readers skip it, because the name stands beside it. */
export function OfferPicture({ height }: { height: number }) {
  const { image_url } = useOffer().item;
  return (
    <Image
      source={{ uri: image_url ?? undefined }}
      aria-hidden
      resizeMode="contain"
      width="100%"
      height={height}
      fallback={missing}
    />
  );
}
