/*
 * Shows each filter as a row in a sheet and keeps the customer's changes as a draft until a button
 * is pressed. A row reports its new selection, the draft stores it under the filter's key, and the
 * row is drawn again from the merged result. Both buttons hand over a selection with an entry for
 * each filter and then close the sheet. Closing the sheet itself calls only `onClose`, so the
 * draft isn't applied.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '~/components/kit/Button/Button';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Container } from '~/components/kit/Container/Container';
import { selectionOf, type Filters, type FilterSelection } from './filters';
import { FilterRow } from './FilterRow';

export interface FilterSheetProps {
  filters: Filters;
  onApplyFilters: (selection: FilterSelection) => void;
  onClose: () => void;
}

export const FilterSheet = ({ isOpen, ...props }: FilterSheetProps & { isOpen: boolean }) => (
  <ContentSheet
    open={isOpen}
    label="accessibility.component.filter.button"
    onClose={props.onClose}
    containerPx="t0"
    skipKeyboardClose
  >
    <Container style={styles.besideClose}>
      <FilterChoices {...props} />
    </Container>
  </ContentSheet>
);

/** Starts with the filters that apply when it is mounted. */
export function FilterChoices({ filters, onApplyFilters, onClose }: FilterSheetProps) {
  // Holds only the filters touched since mounting. An untouched row therefore still follows a
  // later change of `filters`.
  const [changed, setChanged] = useState<FilterSelection>({});
  // A change replaces a filter's whole entry, even with an empty list. With `brands` at [a] and
  // `sort_by` at [b], deselecting a gives { brands: [], sort_by: [b] }.
  const chosen = { ...selectionOf(filters, 'initialSelection'), ...changed };
  // Serves both as the selection that clearing applies and as the rows' `bounds`, because a
  // slider's default holds its lowest and highest value.
  const unset = selectionOf(filters, 'default');
  const finish = (selection: FilterSelection) => {
    onApplyFilters(selection);
    onClose();
  };
  return (
    <>
      {Object.entries(filters).map(([key, filter]) => (
        <FilterRow
          key={key}
          title={key}
          filter={filter}
          chosen={chosen[key]}
          bounds={unset[key]}
          onChange={(selection) => setChanged((before) => ({ ...before, [key]: selection }))}
        />
      ))}
      <Container flexDirection="row" gap="t2" px="t5">
        <Button
          flex={1}
          size="sm"
          outline
          bgColor="gray.600"
          color="gray.600"
          testID="clearButton"
          onPress={() => finish(unset)}
        >
          screen.search.filter.clear_button
        </Button>
        <Button flex={1} size="sm" testID="applyButton" onPress={() => finish(chosen)}>
          screen.search.filter.apply_button
        </Button>
      </Container>
    </>
  );
}

const styles = StyleSheet.create({
  /** Moves the first heading up beside the sheet's close button, without taking presses from it. */
  besideClose: { marginTop: -31, pointerEvents: 'box-none' },
});
