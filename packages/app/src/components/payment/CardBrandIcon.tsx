import { AwesomeIcon } from '~/components/kit/AwesomeIcon/AwesomeIcon';
import { SvgXml } from '~/platform/svg';
import { cardPicture, type CardBrand } from '~/resources/cardPictures';

/** A card in its brand's colours, or a plain card icon if the brand isn't known. */
export const CardBrandIcon = ({ brand }: { brand?: CardBrand }) =>
  brand ? (
    <SvgXml xml={cardPicture(brand)} override={{ accessibilityLabel: brand }} />
  ) : (
    <AwesomeIcon icon="credit-card" size="2xl" color="gray.700" />
  );
