/*
 * Draws a shelf of products for the storefront, with a heading, an optional link to more products
 * and a carousel. The combo, if there is one, goes into the carousel's featured slot ahead of the
 * usual product cards. `WhenNear` wraps the carousel and gets the card height, while the heading
 * and the link stay outside it.
 */
import { useActionAddress } from '~/contexts/actionLink/useActionAddress';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { WhenNear } from '~/components/kit/WhenNear/WhenNear';
import { FeaturedComboItem } from '../FeaturedComboItem/FeaturedComboItem';
import { ProductComponent } from '../Product/Product';
import { cardHeight } from '../ProductList/ProductCardShimmer';
import type * as app from './ProductsCarousel';

/** The storefront's stylesheet sets the cards' width. */
export const cardsInView = { base: 1 };

/**
 * Typed after the app's carousel, so the compiler reports it if the two components' props drift
 * apart.
 */
export const ProductsCarousel: typeof app.ProductsCarousel = ({
  title,
  products,
  seeMoreAction,
  combo,
  isFirst = true,
}) => {
  // Opens the action on a press, while `addressOf` gives the same link its address.
  const onAction = useActionLink();
  const addressOf = useActionAddress();
  // Without a combo the featured id is undefined and its renderer returns nothing. Product ids
  // become strings to serve as keys, so they must be unique within a shelf.
  return (
    <section className="shelf">
      <div className="page">
        <h2 className="ellipsis">{textOf(title)}</h2>
        {seeMoreAction ? (
          <Touchable
            accessibilityLabel={null}
            role="link"
            {...addressOf(seeMoreAction)}
            onPress={() => onAction(seeMoreAction)}
          >
            <Text fontWeight="600" color="gray.600">
              component.products_carousel.view_more
            </Text>
          </Touchable>
        ) : null}
      </div>
      <WhenNear isFirst={isFirst} height={cardHeight}>
        <Carousel
          data={products}
          keyExtractor={({ id }) => String(id)}
          featuredItem={{ id: combo?.action?.comboId }}
          renderFeaturedItem={() => combo && <FeaturedComboItem combo={combo} />}
          renderItem={(product) => <ProductComponent product={product} />}
          slidesPerView={cardsInView.base}
        />
      </WhenNear>
    </section>
  );
};
