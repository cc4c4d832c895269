import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FloatCart } from '~/components/cart/FloatCart/FloatCart';
import { Screen } from '~/components/frame/Screen/Screen';
import { screenVariantProps } from '~/components/kit/LinearContainer/screenVariantProps';
import { SearchBar } from '~/components/search/SearchBar/SearchBar';
import { useNavigator } from '~/navigation/useNavigator';
import { useTheme } from '~/theme/ThemeContext';
import { DepartmentTabs } from './components/DepartmentTabs';
import { Results } from './components/Results';
import { SearchProvider, useSearch } from './SearchProvider';

/** Finds products by word, department, brand or page of chosen products. New route parameters start it anew. */
export const Search = () => (
  <SearchProvider key={JSON.stringify(useNavigator().params)}>
    <SearchScreen />
  </SearchProvider>
);

function SearchScreen() {
  const { searchParams, hasCriteria, filters, onSearch, onFilter } = useSearch();
  return (
    <SearchBar
      onSearch={onSearch}
      initialSearch={searchParams.search}
      autoFocus={!hasCriteria}
      showBarcode
      filters={filters}
      onApplyFilters={onFilter}
    >
      {resultsArea}
    </SearchBar>
  );
}

/** The offline notice replaces only this part of the screen, so the search field keeps what was typed. */
function ResultsArea() {
  const { bgStatusBar } = screenVariantProps()[useTheme().components.header.colorScheme];
  const { bottom } = useSafeAreaInsets();
  return (
    <Screen
      noScroll
      noScrollContentPadding="t0"
      wrapSafeArea={false}
      bgStatusBar={bgStatusBar}
      Footer={<FloatCart distanceToBottom={15 + bottom} />}
    >
      <DepartmentTabs />
      <Results />
    </Screen>
  );
}

// created once, so that new results don't redraw the search field
const resultsArea = <ResultsArea />;
