import { useEffect, useEffectEvent, useRef } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { Near } from '~/components/kit/List/Near.web';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { ProductComponent } from '~/components/product/Product/Product';
import { cardHeight, ProductCardShimmer } from '~/components/product/ProductList/ProductCardShimmer';
import { pageSize } from '~/screens/Ecommerce/Search/searchParams';
import { useSearch } from '~/screens/Ecommerce/Search/SearchProvider';

const places = Array.from({ length: 12 }, (_, place) => place);
/** The space that a card takes while it is too far away to be rendered. */
const emptyCard = { height: cardHeight };
/** Means that the whole window scrolls. */
const scroller = { current: null };

/** Shows the found products in the page's columns, and loads more before the customer reaches the end. */
export function FoundProducts() {
  const { products, isLoading, isLoadingMore, hasMoreFailed, onFetchMore } = useSearch();
  const end = useRef<HTMLDivElement>(null);
  const fetchMore = useEffectEvent(onFetchMore);
  useEffect(() => {
    const observer = new IntersectionObserver((changes) => changes.at(-1)!.isIntersecting && fetchMore(), {
      rootMargin: '100%',
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
  }, [products.length]);

  return (
    <>
      <div className="grid">
        {isLoading
          ? places.map((place) => <ProductCardShimmer key={place} width="100%" />)
          : products.map((product, index) => (
              // a product comes twice if the list has moved on between two pages
              <Near
                key={`${product.id}-${index}`}
                scroller={scroller}
                isFirst={index < pageSize}
                estimate={emptyCard}
              >
                <ProductComponent product={product} />
              </Near>
            ))}
      </div>
      <div ref={end} className="end">
        {isLoadingMore ? <Spinner /> : null}
        {hasMoreFailed ? (
          <Button variant="cancel" onPress={onFetchMore}>
            error.try_again
          </Button>
        ) : null}
      </div>
    </>
  );
}
