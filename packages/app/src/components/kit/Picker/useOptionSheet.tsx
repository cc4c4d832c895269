import { StyleSheet } from 'react-native';
import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';
import { SheetList } from '../BottomSheet/lists';
import { useBottomSheet } from '../BottomSheetProvider/BottomSheetProvider';
import { ListItem } from '../ListItem/ListItem';

type OptionSheet = {
  title?: string;
  options: readonly string[];
  /** The place of the marked option. */
  chosen: number;
  onChoose: (index: number) => void;
};

const Chosen = () => <AwesomeIcon icon="circle-dot" size="2xl" />;
const NotChosen = () => <AwesomeIcon icon="circle" type="regular" size="2xl" />;

/** Gives the action that shows options in the app's sheet; a choice closes it. */
export function useOptionSheet() {
  const { showBottomSheet, handleCloseBottomSheet } = useBottomSheet();

  return ({ title, options, chosen, onChoose }: OptionSheet) => {
    const choose = (index: number) => {
      onChoose(index);
      handleCloseBottomSheet();
    };
    const Options = () => (
      <SheetList
        role="radiogroup"
        data={options}
        keyExtractor={(_: string, index: number) => String(index)}
        contentContainerStyle={styles.list}
        renderItem={({ item, index }: { item: string; index: number }) => (
          <ListItem
            raw
            role="radio"
            aria-checked={index === chosen}
            testID={`${item}-${index}`}
            title={item}
            SuffixComponent={index === chosen ? Chosen : NotChosen}
            onPress={() => choose(index)}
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
