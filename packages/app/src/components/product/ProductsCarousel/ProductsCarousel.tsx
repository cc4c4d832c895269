import { useActionLink } from '~/contexts/actionLink/useActionLink';
import type { ActionLink } from '~/contexts/actionLink/actionTarget';
import type { CatalogueProduct } from '~/rules/product';
import { useBreakpointValue } from '~/hooks/useBreakpointValue';
import type { SpaceToken } from '~/theme/tokens';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { FeaturedComboItem, type FeaturedCombo } from '../FeaturedComboItem/FeaturedComboItem';
import { ProductComponent } from '../Product/Product';
import { cardHeight } from '../ProductList/ProductCardShimmer';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { WhenNear } from '~/components/kit/WhenNear/WhenNear';

type ProductsCarouselProps = Omit<ContainerProps, 'children' | 'paddingHorizontal'> & {
  title: string;
  products: readonly CatalogueProduct[];
  seeMoreAction?: ActionLink | null;
  /** Space left and right of the heading, and at both ends of the row of cards. */
  paddingHorizontal?: SpaceToken;
  /** The combo of these products, whose card comes first. */
  combo?: FeaturedCombo | null;
  /** Draws the cards at once. Otherwise only the heading shows until the customer scrolls near it. */
  isFirst?: boolean;
};

/** How many cards fit side by side, by the window's width. */
export const cardsInView = { base: 2.35, sm: 3.35, md: 5.35, xl: 6.35 };

/** A heading above a row of product cards that scrolls sideways. */
export function ProductsCarousel({
  title,
  products,
  seeMoreAction = null,
  paddingHorizontal = 't0',
  combo,
  isFirst = true,
  ...props
}: ProductsCarouselProps) {
  const onAction = useActionLink();
  const slidesPerView = useBreakpointValue(cardsInView);
  return (
    <Container minHeight={230} {...props}>
      <Container flexDirection="row" alignItems="center" minHeight={44} px={paddingHorizontal}>
        <Text role="heading" flex={1} fontSize="xl" letterSpacing={-0.2} fontWeight="500" numberOfLines={1}>
          {title}
        </Text>
        {seeMoreAction && (
          <Touchable
            role="link"
            accessibilityLabel={`${textOf('component.products_carousel.view_more')}: ${textOf(title)}`}
            onPress={() => onAction(seeMoreAction)}
          >
            <Text fontWeight="600" color="gray.600">
              component.products_carousel.view_more
            </Text>
          </Touchable>
        )}
      </Container>
      <WhenNear isFirst={isFirst} height={cardHeight}>
        <Carousel
          data={products}
          keyExtractor={({ id }) => String(id)}
          featuredItem={{ id: combo?.action?.comboId }}
          renderFeaturedItem={() => combo && <FeaturedComboItem combo={combo} />}
          renderItem={(product) => <ProductComponent product={product} />}
          slidesPerView={slidesPerView}
          spaceBetween="t2"
          paddingHorizontal={paddingHorizontal}
        />
      </WhenNear>
    </Container>
  );
}
