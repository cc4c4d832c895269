import { NegativeScreen } from '~/components/kit/NegativeScreen/NegativeScreen';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { ProductList } from '~/components/product/ProductList/ProductList';
import { translate } from '~/i18n/translate';
import { useSearch } from '../SearchProvider';

export function Results() {
  const { searchParams, isAsked, hasFailed, isLoading, records, ...search } = useSearch();
  if (!isAsked) return null;
  if (hasFailed) return <TryAgain title="screen.search.error_search" onPress={search.onRefetch} />;
  if (!isLoading && !records) return <NothingFound />;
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

function NothingFound() {
  const { search: term, departmentId } = useSearch().searchParams;
  return term && !departmentId ? (
    <NegativeScreen
      bg={null}
      title={translate('screen.search.not_found_title', { term })}
      subtitle="screen.search.not_found_subtitle"
    />
  ) : (
    <NegativeScreen bg={null} title="screen.search.filter.title" subtitle="screen.search.filter.subtitle" />
  );
}
