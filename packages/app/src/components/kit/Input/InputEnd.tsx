/*
 * Overlays at most one control on the right edge of a text field, and renders nothing when none
 * applies. The component holds no state: the caller says through `canClear` whether there is
 * something to clear, and `onClear` has to do the clearing. A busy field therefore offers no clear
 * button, even if `canClear` is true.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '../IconButton/IconButton';
import { Spinner } from '../Spinner/Spinner';
import { textOf } from '../Text/Text';

type InputEndProps = {
  loading?: boolean;
  SuffixComponent?: ComponentType;
  canClear: boolean;
  onClear: () => void;
  /** The field's spoken name and test id. */
  name?: string;
  testID: string;
};

/** The right end inside a text field: its spinner, else its suffix, else the button that clears it. */
export function InputEnd({ loading, SuffixComponent, canClear, onClear, name = '', testID }: InputEndProps) {
  if (loading) {
    return (
      <View style={[styles.end, { right: 15 }]}>
        <Spinner testID={`${testID}Loading`} />
      </View>
    );
  }
  if (SuffixComponent) {
    return (
      <View style={[styles.end, { right: 5 }]}>
        <SuffixComponent />
      </View>
    );
  }
  if (!canClear) return null;
  return (
    <View style={[styles.end, { right: 15 }]}>
      <IconButton
        iconName="xmark"
        iconSize="lg"
        iconColor="gray.600"
        accessibilityLabel={`${textOf('component.button.clear')} ${name}`.trim()}
        testID={`${testID}-clear`}
        onPress={onClear}
      />
    </View>
  );
}

/**
 * Absolute, so it takes no width from the field; the zero `top` and `bottom` stretch it to full
 * height, and `justifyContent` centres the content in that.
 */
const styles = StyleSheet.create({
  end: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
});
