import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { Image } from '~/components/kit/Image/Image';

/** The picture that the server gives a way of paying, or just a card. It is unspoken: the name is beside it. */
export const MethodIcon = ({ source }: { source?: string | null }) => (
  <Image
    source={{ uri: source ?? '' }}
    fallback={<AwesomeIcon icon="credit-card" size="2xl" color="gray.700" />}
    resizeMode="contain"
    width={32}
    height={24}
  />
);
