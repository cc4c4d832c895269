/*
 * Puts a back button and a search field above a changing content area: a notice, a spinner, a
 * retry or the list. useDepartments holds the typed text and returns the departments already
 * filtered by it, so each key press leads to a new list without a step in between.
 */
import { StyleSheet } from 'react-native';
import { useReactiveState } from '~/client/useReactiveState';
import { selectedStoreIdReactiveVar } from '~/client/variables';
import { Container } from '~/components/kit/Container/Container';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { List } from '~/components/kit/List/List';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Screen } from '~/components/frame/Screen/Screen';
import { SearchInput } from '~/components/kit/SearchInput/SearchInput';
import { Separator } from '~/components/kit/Separator/Separator';
import { Spinner } from '~/components/kit/Spinner/Spinner';
import { Text } from '~/components/kit/Text/Text';
import { MissingStore } from '~/components/store/MissingPlace/MissingStore';
import type { StoreDepartment } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { useNavigator } from '~/navigation/useNavigator';
import { column } from '~/theme/column';
import { space } from '~/theme/tokens';
import { DepartmentRow } from './DepartmentRow';
import { useDepartments } from './useDepartments';

/** Lists the chosen store's departments. */
export function DepartmentsScreen() {
  // This hook comes from ./useDepartments and keeps its state in the screen, so no provider is
  // needed above it.
  const { searchValue, handleChangeSearchValue, departments, loading, tryAgain } = useDepartments();
  const [storeId] = useReactiveState(selectedStoreIdReactiveVar);
  const { back } = useNavigator();

  // The order decides what wins. A missing store comes before everything else, and loading comes
  // before a failure, so the spinner shows whenever both are reported.
  function content() {
    if (!storeId) return <MissingStore />;
    if (loading) return <Spinner size="large" style={styles.spinner} />;
    if (tryAgain) return <TryAgain onPress={tryAgain} />;
    // A search that matches nothing ends here too, with an empty array, and not in one of the
    // cases above.
    return (
      <List
        data={departments}
        keyExtractor={({ id }) => id}
        renderItem={renderDepartment}
        header={title}
        contentContainerStyle={styles.list}
      />
    );
  }

  // The search field stands outside content(), so it stays mounted and keeps its focus while the
  // area below switches between spinner, retry and list. The list does the scrolling, hence
  // noScroll on the screen.
  return (
    <Screen noScroll noScrollContentPadding="t0" backgroundColor="backgroundDefault">
      <Container px="t4" py="t2">
        <Container {...column} flexDirection="row" alignItems="center" gap="t4">
          <IconButton
            iconName="chevron-left"
            iconSize="2xl"
            accessibilityLabel="component.button.back"
            testID="back"
            onPress={back}
          />
          <SearchInput
            ContainerProps={{ flex: 1 }}
            value={searchValue}
            onChangeText={handleChangeSearchValue}
            placeholder="screen.department.search_placeholder"
            testID="search"
          />
        </Container>
      </Container>
      {content()}
    </Screen>
  );
}

/**
 * Made once, so the list gets the same header element at every render.
 */
const title = (
  <Text role="heading" fontSize="3xl" fontWeight="600" my="t4">
    screen.department.title
  </Text>
);

/**
 * The line is drawn above each row but the first: three rows get two lines, at index 1 and 2, and
 * none stands at the top or the end.
 */
const renderDepartment = ({ item, index }: { item: StoreDepartment; index: number }) => (
  <>
    {index > 0 && <Separator color="gray.200" />}
    <DepartmentRow department={item} />
  </>
);

const styles = StyleSheet.create({
  spinner: { flex: 1 },
  list: { paddingHorizontal: space.t5, paddingBottom: space.t5 },
});
