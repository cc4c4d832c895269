import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type FlexStyle } from 'react-native';
import { space } from '~/theme/tokens';
import { Spinner } from '../Spinner/Spinner';
import { Text, type TextProps } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

type ListItemProps = Omit<TouchableProps, 'accessibilityLabel' | 'busy' | 'children' | 'disabled'> & {
  /** Without it, the row's texts are its spoken name. */
  accessibilityLabel?: string | null;
  title?: string;
  subtitle?: string;
  /** Icons and pictures inside the row's button: a press on them presses the row. */
  PrefixComponent?: ComponentType;
  SuffixComponent?: ComponentType;
  /** Controls that are pressed by themselves (a check box, a menu): they stand beside the row's button, not in it. */
  controlBefore?: ReactNode;
  controlAfter?: ReactNode;
  titleProps?: Partial<TextProps>;
  subtitleProps?: Partial<TextProps>;
  /** A spinner stands in place of the content, and presses do nothing. */
  loading?: boolean;
  disabled?: boolean | null;
  raw?: boolean;
  justifyContent?: FlexStyle['justifyContent'];
  children?: ReactNode;
};

/** A row to choose from a list. */
export function ListItem({
  accessibilityLabel = null,
  title,
  subtitle,
  PrefixComponent,
  SuffixComponent,
  controlBefore,
  controlAfter,
  titleProps,
  subtitleProps,
  loading = false,
  disabled,
  raw,
  justifyContent,
  children,
  onPress,
  style,
  ...props
}: ListItemProps) {
  const own = { raw, opacity: disabled ? 0.3 : undefined };
  const isButton = !!onPress && !disabled;
  const hasControls = Boolean(controlBefore || controlAfter);
  const row = (
    <Touchable
      hitSlop={0}
      role={isButton ? 'button' : undefined}
      tabIndex={isButton ? 0 : -1}
      {...props}
      accessibilityLabel={accessibilityLabel}
      busy={loading}
      aria-disabled={disabled ?? undefined}
      // `disabled` isn't passed on, so that a disabled row still dims under the finger, as the others do
      onPress={isButton ? onPress : undefined}
      style={[styles.touchable, hasControls && styles.besideControls, style]}
    >
      <View
        aria-hidden={loading}
        aria-disabled={disabled ?? undefined}
        // the content stays under the spinner, invisible, so that the rows below don't move
        style={[styles.row, { justifyContent }, loading && styles.waiting]}
      >
        {PrefixComponent && (
          <View style={styles.prefix}>
            <PrefixComponent />
          </View>
        )}
        <View style={!justifyContent && styles.texts}>
          {title ? (
            <Text fontSize="lg" fontWeight="600" {...titleProps} {...own}>
              {title}
            </Text>
          ) : null}
          {subtitle ? (
            <Text fontSize="sm" fontWeight="500" color="gray.600" {...subtitleProps} {...own}>
              {subtitle}
            </Text>
          ) : null}
          {children}
        </View>
        {SuffixComponent && (
          <View style={styles.suffix}>
            <SuffixComponent />
          </View>
        )}
      </View>
      {loading && <Spinner style={StyleSheet.absoluteFill} />}
    </Touchable>
  );
  if (!hasControls) return row;
  return (
    <View style={styles.controls}>
      {controlBefore}
      {row}
      {controlAfter}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', gap: space['t5/2'] },
  besideControls: { flex: 1 },
  touchable: { minHeight: 56, justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  waiting: { opacity: 0 },
  prefix: { marginRight: space['t5/2'] },
  texts: { flex: 1 },
  suffix: { marginLeft: space['t5/2'] },
});
