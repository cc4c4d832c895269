/*
 * Shows options as radio rows in a bottom sheet and reports the chosen one by its index, which the
 * caller maps back to a value of its own. Each call of the returned function builds new content
 * around the options and callbacks it was given. The mark therefore stays on the option that was
 * chosen when the sheet opened, and the caller passes a new `chosen` at the next opening.
 */
import { StyleSheet } from 'react-native';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { SheetList } from '../BottomSheet/lists';
import { useBottomSheet } from '../BottomSheetProvider/BottomSheetProvider';
import { ListItem } from '../ListItem/ListItem';

type OptionSheet = {
  title?: string;
  options: readonly string[];
  /** The index of the chosen option, or -1. */
  chosen: number;
  onChoose: (index: number) => void;
  /** Adds a row that clears the choice. */
  onClear?: () => void;
};

const Chosen = () => <AwesomeIcon icon="circle-dot" size="2xl" />;
const NotChosen = () => <AwesomeIcon icon="circle" type="regular" size="2xl" />;
const Clear = () => <AwesomeIcon icon="xmark" size="2xl" color="gray.600" />;

/** Returns a function that shows options in the app's sheet; a choice closes the sheet. */
export function useOptionSheet() {
  const { showBottomSheet, handleCloseBottomSheet } = useBottomSheet();

  return ({ title, options, chosen, onChoose, onClear }: OptionSheet) => {
    // The action runs first, so the form has its new value before the sheet is told to close. What
    // needs the closed sheet has to wait, as `Picker` does with a timeout for `onSubmitEditing`.
    const closeAfter = (action: () => void) => () => {
      action();
      handleCloseBottomSheet();
    };
    // Made once for each opening. A component created during render would be a new type each time,
    // and React would mount the list afresh.
    const Options = () => (
      <SheetList
        role="radiogroup"
        data={options}
        keyExtractor={(_: string, index: number) => String(index)}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          onClear && chosen >= 0 ? (
            <ListItem
              title="component.button.clear"
              SuffixComponent={Clear}
              testID="clear"
              onPress={closeAfter(onClear)}
            />
          ) : null
        }
        renderItem={({ item, index }: { item: string; index: number }) => (
          <ListItem
            raw
            role="radio"
            actsAtOnce
            aria-checked={index === chosen}
            testID={`${item}-${index}`}
            title={item}
            SuffixComponent={index === chosen ? Chosen : NotChosen}
            onPress={closeAfter(() => onChoose(index))}
          />
        )}
      />
    );
    showBottomSheet({ title, snapPoints: ['60%', '80%'], content: Options });
  };
}

const styles = StyleSheet.create({
  list: { paddingBottom: 50 },
});
