/*
 * Shows one written club list, whose items can be ticked, deleted and added. The data and the
 * changes come from `useClubShoppingListDetails`, while the screen itself holds only whether the
 * field for new items is open, and the handles for focus and scrolling. Items have no ids, so a
 * row tells the hook its index in the items now shown. Without a list there is a placeholder, or a
 * way to try again if loading has failed.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';
import { NotLoggedInScreen } from '~/components/account/LoginGuards/NotLoggedInScreen';
import { Screen } from '~/components/frame/Screen/Screen';
import { IconButton } from '~/components/kit/IconButton/IconButton';
import { List } from '~/components/kit/List/List';
import type { ListHandle } from '~/components/kit/List/types';
import { TryAgain } from '~/components/kit/NegativeScreen/TryAgain';
import { Separator } from '~/components/kit/Separator/Separator';
import { Shimmer, type Shape } from '~/components/kit/Shimmer/Shimmer';
import { textOf } from '~/components/kit/Text/Text';
import { ListName, PadEdge } from '~/components/lists/ListHeading';
import { PlusRow } from '~/components/lists/PlusRow';
import { TickRow } from '~/components/lists/TickRow';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { useNavigator } from '~/navigation/useNavigator';
import { placeOf, type WrittenItem } from '~/rules/clubList';
import { space } from '~/theme/tokens';
import { NewItemInput } from './NewItemInput';
import { useClubShoppingListDetails } from './useClubShoppingListDetails';

const statusBar = { bgStatusBar: 'client.primary.backgroundColor' } as const;

/** One of the customer's club lists, whose items are free text. */
export function ClubShoppingListDetails() {
  const id = useNavigator<'club_shopping_list_details'>().params?.id ?? '';
  // The key mounts a new `WrittenList` for another id, so that an open field, pending changes and
  // remembered edits don't pass from one list to the next. Guests don't mount it at all, and so no
  // list is queried for them.
  return useConsumer().isLoggedIn ? <WrittenList key={id} id={id} /> : <NotLoggedInScreen {...statusBar} />;
}

/**
 * Row keys are made from what `placeOf` returns for an index, and they have to differ even for
 * items of the same name. A toggle hands over the state that is wanted, not a request to flip
 * whatever is there.
 */
function WrittenList({ id }: { id: string }) {
  const { details, ...list } = useClubShoppingListDetails(id);
  const [showNewItemInput, setShowNewItemInput] = useState(false);
  const newItemInput = useRef<TextInput>(null);
  const rows = useRef<ListHandle>(null);
  const isStill = useReducedMotion();

  return (
    <Screen {...statusBar} noScroll noScrollContentPadding="t0" backgroundColor="white">
      {!details ? (
        list.hasFailed ? (
          <TryAgain onPress={list.onRefresh} />
        ) : (
          <Shimmer shape={placeholder} />
        )
      ) : (
        <List
          ref={rows}
          data={details.items}
          keyExtractor={(_, index) => Object.values(placeOf(details.items, index)).join()}
          renderItem={({ item, index }) => (
            <Item
              item={item}
              index={index}
              onToggle={() => list.onToggleCheck(index, !item.checked)}
              onDelete={() => list.onDeleteItem(index)}
            />
          )}
          header={<PadEdge />}
          pinnedHeader={
            <View style={styles.name}>
              <ListName>{details.name}</ListName>
            </View>
          }
          footer={
            <View style={styles.item}>
              <Separator />
              {showNewItemInput && (
                <NewItemInput
                  ref={newItemInput}
                  onAdd={(name) => {
                    // Runs on submit, and also when the field loses the focus with text in it, so
                    // a name that was only typed is kept.
                    list.onAddItem(name);
                    // The new item is already in the cache here, so scrolling doesn't wait for the
                    // gateway. With reduced motion the list jumps to its end.
                    rows.current?.scrollToEnd({ animated: !isStill });
                  }}
                  onLeave={() => setShowNewItemInput(false)}
                />
              )}
              <PlusRow
                onPress={() => {
                  // On the first press the field isn't mounted yet, the ref is null, and the field
                  // takes the focus itself when it mounts. If it is already open, this line
                  // changes nothing and the next one brings the focus back.
                  setShowNewItemInput(true);
                  newItemInput.current?.focus();
                }}
                testID="addItem"
              >
                screen.club_shopping_list_details.add_item_button
              </PlusRow>
            </View>
          }
          onRefresh={list.onRefresh}
          isRefreshing={list.isRefreshing}
          contentContainerStyle={styles.content}
          testID="list"
        />
      )}
    </Screen>
  );
}

/**
 * `index` serves only the test ID, since both callbacks already know their row.
 */
interface ItemProps {
  item: WrittenItem;
  index: number;
  onToggle: () => void;
  onDelete: () => void;
}

/**
 * Each row draws the line above itself, and the footer's own separator closes the last one. The
 * delete button carries the item's name in its label, because a screen reader would otherwise read
 * the same word on every row.
 */
const Item = ({ item: { name, checked }, index, onToggle, onDelete }: ItemProps) => (
  <View style={styles.item}>
    <Separator />
    <TickRow
      name={name}
      isChecked={checked}
      onToggle={onToggle}
      title={name}
      titleProps={{
        fontSize: 'md',
        fontWeight: '400',
        ...(checked && { color: 'gray.600', textDecoration: 'line-through' }),
      }}
      controlAfter={
        <IconButton
          iconName="xmark"
          iconSize="lg"
          iconColor="gray.600"
          accessibilityLabel={`${textOf('component.button.delete')}: ${name}`}
          needsLook="around"
          onPress={onDelete}
        />
      }
      testID={`select-${index}`}
    />
  </View>
);

/**
 * Stands for the tick box at the start of a placeholder row and for the delete icon at its end.
 */
const box = { width: 16, height: 16 };
const row: Shape = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: space.t3,
  height: 56,
  parts: [box, { flex: 1, turn: 1 }, { ...box, turn: 2 }],
};
/**
 * One centred bar for the name, then six rows of 56, which take up 336 in height.
 */
const placeholder: Shape = {
  paddingHorizontal: space.t4,
  parts: [
    { width: 200, height: 20, alignSelf: 'center', marginVertical: space.t4 },
    ...Array.from({ length: 6 }, () => row),
  ],
};

/**
 * The name is pinned while rows scroll beneath it, and without a background they would show
 * through. `flexGrow` lets a short list fill the height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: space.t8 },
  name: { backgroundColor: '#fff' },
  item: { paddingHorizontal: space.t4 },
});
