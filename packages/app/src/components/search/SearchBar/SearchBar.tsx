import { memo, useLayoutEffect, type FocusEvent, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { SearchInput } from '~/components/kit/SearchInput/SearchInput';
import { useNavigation } from '~/navigation/library';
import { BarcodeButton } from '../BarcodeButton/BarcodeButton';
import { Filter } from '../Filter/Filter';
import type { Filters, FilterSelection } from '../Filter/filters';
import { VoiceRecognizer } from '../VoiceRecognizer/VoiceRecognizer';
import { RecentSearches } from './RecentSearches';
import { useSearchBar, type SearchBarOptions } from './useSearchBar';

type SearchBarProps = PropsWithChildren<SearchBarOptions> & {
  autoFocus?: boolean;
  showBarcode?: boolean;
  /** A button in the screen's header opens them. */
  filters: Filters;
  onApplyFilters: (selection: FilterSelection) => void;
};

/** A search field above its results, the `children`. While the field is in use, recent searches cover the results. */
export const SearchBar = memo(function SearchBar({
  autoFocus = false,
  showBarcode = false,
  filters,
  onApplyFilters,
  children,
  ...options
}: SearchBarProps) {
  const { search, isInputFocused, onToggleInputFocused, keepResults, recentSearches, ...bar } =
    useSearchBar(options);
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <Filter filters={filters} onApplyFilters={onApplyFilters} onOpen={keepResults} />,
    });
  }, [navigation, filters, onApplyFilters, keepResults]);

  const showsRecent = isInputFocused && recentSearches.length > 0;
  return (
    <View style={styles.fill} onBlur={(event) => staysInside(event) || onToggleInputFocused(false)}>
      <Container flexDirection="row" alignItems="center" gap="t2" px="t4" py="t3" bg="backgroundDefault">
        <SearchInput
          ref={bar.inputRef}
          ContainerProps={{ flex: 1 }}
          minHeight={40}
          value={search}
          onChangeText={bar.onChangeText}
          onFocus={() => onToggleInputFocused(true)}
          // the field may have had the focus before; while the finger is down, nothing may move under it
          {...{ onClick: () => onToggleInputFocused(true) }}
          onSubmitEditing={() => bar.onSubmitSearch()}
          placeholder="screen.search.search_placeholder"
          autoCapitalize="none"
          autoFocus={autoFocus}
          canClear={isInputFocused}
          testID="search"
        >
          <VoiceRecognizer
            onRecognitionEnd={bar.onSubmitSearch}
            onOpen={keepResults}
            onClosed={bar.returnToField}
          />
          {showBarcode && <BarcodeButton onOpen={keepResults} onClosed={bar.returnToField} />}
        </SearchInput>
        {isInputFocused && !autoFocus && (
          <Button size="xs" variant="cancel" px="t2" onPress={bar.onCancel}>
            component.button.cancel
          </Button>
        )}
      </Container>
      <View style={styles.fill}>
        <View
          aria-hidden={showsRecent}
          onFocus={() => {
            onToggleInputFocused(false);
            keepResults();
          }}
          style={[styles.fill, showsRecent && covered]}
        >
          {children}
        </View>
        {showsRecent && (
          <RecentSearches terms={recentSearches} typed={search.trim()} onPress={bar.onRecentSearchClick} />
        )}
      </View>
    </View>
  );
});

/** In a browser the bar also hears of a blur when the focus moves from one of its elements to another. */
const staysInside = (event: unknown) => {
  const { currentTarget, relatedTarget } = event as FocusEvent;
  return Boolean(relatedTarget && currentTarget.contains(relatedTarget));
};

/** Keeps the keyboard's focus out of the results, but keeps them mounted, so that their lists stay scrolled. */
const covered = { visibility: 'hidden' } as ViewStyle;

const styles = StyleSheet.create({ fill: { flex: 1 } });
