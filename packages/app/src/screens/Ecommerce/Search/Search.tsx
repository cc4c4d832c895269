import { FloatCart } from '~/components/cart/FloatCart/FloatCart';
import { Screen } from '~/components/frame/Screen/Screen';
import { screenVariantProps } from '~/components/kit/LinearContainer/screenVariantProps';
import { SearchBar } from '~/components/search/SearchBar/SearchBar';
import { useNavigator } from '~/navigation/useNavigator';
import { useTheme } from '~/theme/ThemeContext';
import { DepartmentTabs } from './components/DepartmentTabs';
import { Results } from './components/Results';
import { SearchProvider, useSearch } from './SearchProvider';

/** The products of a word, a department, a brand or a page of chosen ones. Opened for another, it starts anew. */
export const Search = () => (
  <SearchProvider key={JSON.stringify(useNavigator().params)}>
    <SearchScreen />
  </SearchProvider>
);

// made once, so that a further page doesn't draw the field and the tabs anew
const found = (
  <>
    <DepartmentTabs />
    <Results />
    <FloatCart />
  </>
);

function SearchScreen() {
  const { searchParams, isAsked, filters, onSearch, onFilter } = useSearch();
  const { bgStatusBar } = screenVariantProps()[useTheme().components.header.colorScheme];
  return (
    <Screen noScroll noScrollContentPadding="t0" wrapSafeArea={false} bgStatusBar={bgStatusBar}>
      <SearchBar
        onSearch={onSearch}
        initialSearch={searchParams.search}
        autoFocus={!isAsked}
        showBarcode
        filters={filters}
        onApplyFilters={onFilter}
      >
        {found}
      </SearchBar>
    </Screen>
  );
}
