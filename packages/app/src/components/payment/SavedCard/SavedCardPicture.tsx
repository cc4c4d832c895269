import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Image } from '~/components/kit/Image/Image';

/** The server's picture of a saved card, or a plain card icon. Screen readers skip it: the brand is beside it. */
export const SavedCardPicture = ({ source }: { source?: string | null }) => (
  <Image
    source={{ uri: source ?? '' }}
    fallback={<AwesomeIcon icon="credit-card" size="2xl" color="gray.700" />}
    resizeMode="contain"
    width={32}
    height={24}
  />
);
