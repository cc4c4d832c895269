/*
 * Builds the offers screen: a search bar with filters, and below it the choice between two lists,
 * the department tabs and the grid of offers. `OffersProvider` holds the state, and the parts read
 * it through `useOffers`, so they have to be rendered inside it. Choices made in the search bar,
 * the selector and the tabs go back to the provider's handlers, which change what is requested.
 */
import { useEffect } from 'react';
import { Screen } from '~/components/frame/Screen/Screen';
import { screenVariantProps } from '~/components/kit/LinearContainer/screenVariantProps';
import { Shimmer } from '~/components/kit/Shimmer/Shimmer';
import { Selector } from '~/components/kit/Selector/Selector';
import { CategorySelector } from '~/components/search/CategorySelector/CategorySelector';
import { SearchBar } from '~/components/search/SearchBar/SearchBar';
import { Container } from '~/components/kit/Container/Container';
import { useDepartures } from '~/contexts/session/useDepartures';
import { useAppReview } from '~/hooks/useAppReview';
import { useTheme } from '~/theme/ThemeContext';
import { touchSize } from '~/theme/tokens';
import { OffersPage } from './components/OffersPage';
import { OffersProvider, useOffers, type OffersType } from './OffersProvider';

/** All offers of the chosen unit: those for everybody and the customer's own, or those to activate. */
export const Offers = ({ type }: { type?: OffersType }) => (
  <OffersProvider key={useDepartures()} type={type}>
    <OffersScreen />
  </OffersProvider>
);

/**
 * Serves a route without parameters: the prop supplies the type that the route doesn't name.
 */
export const ActivatableOffers = () => <Offers type="activatable" />;

function OffersScreen() {
  // This needs a component of its own below the provider, since `Offers` itself is outside the
  // context that it creates.
  const { search, filters, onSearch, onApplyFilters } = useOffers();
  const { bgStatusBar } = screenVariantProps()[useTheme().components.header.colorScheme];
  const { requestReview } = useAppReview();
  // `void` drops the returned value, as React would take anything but undefined for a cleanup
  // function.
  useEffect(() => void requestReview(), [requestReview]);
  return (
    <Screen noScroll noScrollContentPadding="t0" wrapSafeArea={false} bgStatusBar={bgStatusBar}>
      <SearchBar initialSearch={search} onSearch={onSearch} filters={filters} onApplyFilters={onApplyFilters}>
        {results}
      </SearchBar>
    </Screen>
  );
}

/**
 * The selector works with positions: 0 is the exclusive list and 1 the club list. `TypeSelector`
 * translates in both directions through this array, so the titles are derived from it to keep the
 * same order.
 */
const listNames = ['exclusive', 'club'] as const;
const listTitles = listNames.map((name) => ({ title: `screen.club_sales.titles.${name}` }));

function TypeSelector() {
  const { hasBothLists, chosen, onChangeList } = useOffers();
  // The active tab takes the scheme that contrasts with the product cards: SECONDARY if they are
  // PRIMARY, and PRIMARY in all other cases.
  const isPrimary = useTheme().components.productCards.colorScheme === 'PRIMARY';
  if (!hasBothLists) return null;
  return (
    <Container px="t4">
      <Selector
        options={listTitles}
        selectedIndex={listNames.indexOf(chosen)}
        onChange={(index) => onChangeList(listNames[index])}
        activeColor={isPrimary ? 'SECONDARY' : 'PRIMARY'}
      />
    </Container>
  );
}

function DepartmentTabs() {
  const { departments, departmentFilter, onChangeCategory } = useOffers();
  const isPrimary = useTheme().components.productCards.colorScheme === 'PRIMARY';
  // Undefined means that the departments are still loading, and the shimmer holds the row's place.
  // An empty array, as during a search, goes on to the selector.
  if (!departments)
    return (
      <Container height={touchSize} px="t4" justifyContent="center" bg="white">
        <Shimmer shape={{}} />
      </Container>
    );
  return (
    <CategorySelector
      categories={departments}
      initialCategoryId={departmentFilter.departmentId ?? undefined}
      initialSubCategoryId={departmentFilter.categoryId ?? undefined}
      onChangeSelection={onChangeCategory}
      showMainAll
      style={isPrimary ? 'secondary' : 'primary'}
    />
  );
}

// made once, so that a further page of offers doesn't render the search field and the tabs again
const results = (
  <>
    <TypeSelector />
    <DepartmentTabs />
    <OffersPage />
  </>
);
