/*
 * Decides what stands below the tabs: a notice, nothing or the product list. All of it comes from
 * the shared search state, apart from the selected store, which is read directly.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { CartGap } from '~/components/cart/FloatCart/CartGap';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { ProductList } from '~/components/product/ProductList/ProductList';
import { MissingStore } from '~/components/store/MissingPlace/MissingStore';
import { useSearch } from '../SearchProvider';
import { NothingFound } from './NothingFound';

export function Results() {
  const { searchParams, hasCriteria, hasFailed, isLoading, records, ...search } = useSearch();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  // The missing store is checked first, since without one the query is skipped and zero records
  // would look like an empty result.
  if (!storeId) return <MissingStore />;
  if (!hasCriteria) return null;
  // Zero records count as nothing found only after loading has ended. A failure is shown even if
  // records are left from before.
  if (hasFailed || (!isLoading && !records)) {
    return (
      <ScrollView contentContainerStyle={styles.notice}>
        {hasFailed ? (
          <TryAgain title="screen.search.error_search" onPress={search.onRefetch} />
        ) : (
          <NothingFound />
        )}
        <CartGap />
      </ScrollView>
    );
  }
  return (
    <ProductList
      loading={isLoading}
      isRefreshing={search.isRefetching}
      onRefresh={search.onRefetch}
      products={search.products}
      totalFound={records}
      searchedText={searchParams.search}
      selectedCategory={search.selectedCategory}
      onGetMore={search.onFetchMore}
      loadingMore={search.isLoadingMore}
      hasMoreFailed={search.hasMoreFailed}
    />
  );
}

/**
 * Lets a short notice fill the height of the scroll view.
 */
const styles = StyleSheet.create({ notice: { flexGrow: 1 } });
