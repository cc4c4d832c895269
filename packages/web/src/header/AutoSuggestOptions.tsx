/*
 * Draws the product list below the search field from the header's shared search state. It fetches
 * nothing itself: the provider searches for the typed text, and this component shows placeholders,
 * links or nothing. During the pause before a search starts there is neither a loading flag nor a
 * product, so nothing is drawn.
 */
import Link from 'next/link';
import { ProductImage } from '~/components/product/ProductImage/ProductImage';
import { currency } from '~/utils/currency';
import { addressOf } from '../navigation/addressOf';
import { usePage } from '../shell/PageContext';
import { useWebHeader } from './WebHeaderProvider';

/**
 * As many placeholder rows as a search asks for products, so the list keeps about the same height
 * when they arrive.
 */
const places = [0, 1, 2, 3, 4];

/** Suggests products under the search field while the customer types. */
export function AutoSuggestOptions() {
  const { slug } = usePage();
  const { searchValue, eagerSearchProducts, isEagerSearchLoading, ...header } = useWebHeader();
  if (!searchValue || !header.isInputAutoSuggestOpen) return null;
  // Comes before the check for an empty list, because the list can be empty while the search is
  // still running.
  if (isEagerSearchLoading) return <AutoSuggestShimmer />;
  if (!eagerSearchProducts.length) return null;
  return (
    <div className="suggestions">
      {eagerSearchProducts.map((product) => (
        <Link
          key={product.id}
          href={addressOf(slug, 'product_details', product) ?? ''}
          prefetch={false}
          onClick={() => {
            // The header's state outlives the change of page, so the list and the drawer have to
            // be closed here. The 0 skips the usual wait before closing.
            header.toggleInputAutoSuggestOpen(false, 0);
            header.toggleBottomSearchOpen(false);
          }}
        >
          <ProductImage imageUrl={product.image} size={50} missingSize={24} />
          <span>
            <span className="ellipsis">{product.name}</span>
            <b>{currency(product.priceWithDiscount || product.price)}</b>
          </span>
        </Link>
      ))}
    </div>
  );
}

const AutoSuggestShimmer = () => (
  <div className="suggestions" aria-hidden>
    {places.map((place) => (
      <div key={place}>
        <span className="shimmer" style={{ width: 50, height: 50 }} />
        <span>
          <span className="shimmer" style={{ width: 180, height: 14, marginBottom: 8 }} />
          <span className="shimmer" style={{ width: 60, height: 12 }} />
        </span>
      </div>
    ))}
  </div>
);
