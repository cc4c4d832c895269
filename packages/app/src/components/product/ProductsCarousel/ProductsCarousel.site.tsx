import { useActionAddress } from '~/contexts/actionLink/useActionAddress';
import { useActionLink } from '~/contexts/actionLink/useActionLink';
import { Carousel } from '~/components/kit/Carousel/Carousel';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { FeaturedComboItem } from '../FeaturedComboItem/FeaturedComboItem';
import { ProductComponent } from '../Product/Product';
import type { ProductsCarousel as OfApp } from './ProductsCarousel';

/** The storefront's columns give the cards their width. */
export const cardsInView = { base: 1 };

/** With what the style sheet leaves above it: going back finds a place by the heights of all that stands before it. */
export const carouselHeight = 'calc(268px + var(--above))' as unknown as number;

export const ProductsCarousel: typeof OfApp = ({ title, products, seeMoreAction, combo }) => {
  const onAction = useActionLink();
  const addressOf = useActionAddress();
  return (
    <section className="shelf">
      <div className="page">
        <h2 className="cut">{textOf(title)}</h2>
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
      <Carousel
        data={products}
        keyExtractor={({ id }) => String(id)}
        featuredItem={{ id: combo?.action?.comboId }}
        renderFeaturedItem={() => combo && <FeaturedComboItem combo={combo} />}
        renderItem={(product) => <ProductComponent product={product} />}
        slidesPerView={cardsInView.base}
      />
    </section>
  );
};
