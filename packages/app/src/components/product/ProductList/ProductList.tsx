import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { CatalogueProduct } from '~/rules/product';
import { List } from '~/components/kit/List/List';
import { ProductComponent } from '../Product/Product';
import { gridStyles, ShimmerGrid } from '~/components/kit/List/ShimmerGrid';
import { useGrid } from '~/hooks/useGrid';
import { ProductCardShimmer } from './ProductCardShimmer';
import { ProductListHeader } from './ProductListHeader';

interface ProductListProps {
  products: readonly CatalogueProduct[];
  loading: boolean;
  totalFound?: number | null;
  searchedText?: string | null;
  selectedCategory?: string | null;
  /** Called near the end of the list, even if there is no further page: the caller has to know that. */
  onGetMore: () => void;
  loadingMore?: boolean;
  /** The next page couldn't be loaded: a button at the end calls `onGetMore` again. */
  hasMoreFailed?: boolean;
  onRefresh?: () => void;
  isRefreshing?: boolean;
}

const placeholder = <ProductCardShimmer width="100%" />;

/** Space below the last cards, so that the floating cart doesn't cover them. */
const roomForCart = 60;

const keyOf = ({ id }: CatalogueProduct, index: number) => `${id}-${index}`;

const renderProduct = ({ item }: { item: CatalogueProduct }) => (
  <View style={gridStyles.cell}>
    <ProductComponent product={item} />
  </View>
);

/** A grid of products that scrolls by itself, so its parent must have a fixed height. */
export function ProductList({
  products,
  loading,
  totalFound,
  searchedText,
  selectedCategory,
  onGetMore,
  loadingMore = false,
  hasMoreFailed,
  onRefresh,
  isRefreshing = false,
}: ProductListProps) {
  const { columns } = useGrid();
  const { bottom } = useSafeAreaInsets();
  return (
    <ShimmerGrid visible={!loading} placeholder={placeholder}>
      <List
        key={columns}
        data={products}
        renderItem={renderProduct}
        keyExtractor={keyOf}
        numColumns={columns}
        header={
          <View style={gridStyles.header}>
            <ProductListHeader
              totalFound={totalFound}
              searchedText={searchedText}
              selectedCategory={selectedCategory}
            />
          </View>
        }
        isLoadingMore={loadingMore}
        hasMoreFailed={hasMoreFailed}
        onEndReached={onGetMore}
        onRefresh={onRefresh}
        isRefreshing={isRefreshing}
        contentContainerStyle={[gridStyles.content, { paddingBottom: roomForCart + bottom }]}
      />
    </ShimmerGrid>
  );
}
