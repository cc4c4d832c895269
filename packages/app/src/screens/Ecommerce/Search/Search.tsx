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

/** The products of a word, a department, a brand or a page of chosen ones. Opened for another, it starts anew. */
export const Search = () => (
  <SearchProvider key={JSON.stringify(useNavigator().params)}>
    <SearchScreen />
  </SearchProvider>
);

function SearchScreen() {
  const { searchParams, isAsked, filters, onSearch, onFilter } = useSearch();
  return (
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
  );
}

/** Without internet its notice stands under the field, which keeps what was typed. */
function Found() {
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

// made once, so that a further page doesn't draw the field anew
const found = <Found />;
