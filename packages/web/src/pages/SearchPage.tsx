import Router from 'next/router';
import { useEffect, useState } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { textOf } from '~/components/kit/Text/Text';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { ProductListHeader } from '~/components/product/ProductList/ProductListHeader';
import { FilterChoices, FilterSheet } from '~/components/search/Filter/FilterSheet';
import { isFiltered, selectionOf, type Filters } from '~/components/search/Filter/filters';
import { NothingFound } from '~/screens/Ecommerce/Search/components/NothingFound';
import type { SearchParams } from '~/screens/Ecommerce/Search/searchParams';
import { SearchProvider, useSearch } from '~/screens/Ecommerce/Search/SearchProvider';
import { usePage } from '../shell/PageContext';
import { DepartmentsPage } from './DepartmentsPage';
import { FoundProducts } from './FoundProducts';
import { SubdepartmentLinks } from './SubdepartmentLinks';

/** Shows the products of a search, of a department or of a hand-picked list. */
export const SearchPage = () => (
  <SearchProvider key={JSON.stringify(usePage().route.params)} simplify={onlyNarrowing}>
    <SearchBody />
  </SearchProvider>
);

function SearchBody() {
  const { hasCriteria, hasFailed, isLoading, records, searchParams, selectedCategory, ...search } =
    useSearch();
  const { listName } = usePage().route.params;
  useFiltersInAddress();
  if (!hasCriteria) return <DepartmentsPage />;
  if (hasFailed) return <TryAgain title="screen.search.error_search" onPress={search.onRefetch} />;
  return (
    <div className="page results">
      <h1 className="visually-hidden">{searchParams.search ?? selectedCategory ?? listName}</h1>
      <aside>
        <Summary />
        <FilterChoices
          key={JSON.stringify(search.filters)}
          filters={search.filters}
          onApplyFilters={search.onFilter}
          onClose={ignore}
        />
      </aside>
      <div>
        <div className="results-line">
          <Summary />
          <FilterButton />
        </div>
        <SubdepartmentLinks />
        {!isLoading && !records ? <NothingFound /> : <FoundProducts />}
      </div>
    </div>
  );
}

const ignore = () => {}; // the filters beside the products stay open

function Summary() {
  const { records, isLoading, searchParams, selectedCategory } = useSearch();
  return (
    <div className="summary" role="status">
      {isLoading ? null : (
        <ProductListHeader
          totalFound={records}
          searchedText={searchParams.search}
          selectedCategory={selectedCategory}
          px="t0"
          mb="t0"
        />
      )}
    </div>
  );
}

/** Opens the filters in a sheet, on pages that are too narrow to show them beside the products. */
function FilterButton() {
  const { filters, onFilter } = useSearch();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Button size="sm" variant={isFiltered(filters) ? 'secondary' : 'cancel'} onPress={() => setOpen(true)}>
        {textOf('accessibility.component.filter.button')}
      </Button>
      <FilterSheet
        isOpen={isOpen}
        filters={filters}
        onApplyFilters={onFilter}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

/**
 * Leaves out the filters that hide nothing: no chosen brand, and the whole price range, which sorting alone also sets. In
 * the address it would hide products of another store that cost more or less. The list has to be that of the address, or
 * a customer who comes back would find another one.
 */
function onlyNarrowing({ brandIds, price, ...params }: SearchParams, filters: Filters): SearchParams {
  const [lowest, highest] = selectionOf(filters, 'default').prices ?? [];
  const isWhole = price?.minimumPrice === lowest?.value && price?.maximumPrice === highest?.value;
  return {
    ...params,
    brandIds: brandIds?.length ? brandIds : undefined,
    price: isWhole ? undefined : price,
  };
}

/** Writes the filters into the page's address, so that customers can share the list or reload it. */
function useFiltersInAddress() {
  const { sortBy, brandIds, price } = useSearch().searchParams;
  const filters = JSON.stringify({
    sortBy: sortBy === 'RELEVANCE' ? undefined : sortBy,
    brandIds: brandIds?.join(),
    minimumPrice: price?.minimumPrice,
    maximumPrice: price?.maximumPrice,
  });
  useEffect(() => {
    const { pathname, searchParams: query } = new URL(Router.asPath, location.origin);
    const before = query.toString();
    for (const name of ['sortBy', 'brandIds', 'minimumPrice', 'maximumPrice']) query.delete(name);
    for (const [name, value] of Object.entries(JSON.parse(filters))) query.set(name, String(value));
    if (query.toString() === before) return;
    const address = query.size ? `${pathname}?${query}` : pathname;
    void Router.replace(address, undefined, { shallow: true, scroll: false });
  }, [filters]);
}
