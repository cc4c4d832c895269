/*
 * Joins a button to a popup that lists actions. `useAnchor` holds the open state and the button's
 * frame; the button opens the popup, and `placeOfMenu` works out the menu's position from that
 * frame, the menu and the window. Choosing an action runs it and then closes the menu, while the
 * popup can also close itself through `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import type { ColorValue } from '~/theme/colors';
import { radius, space } from '~/theme/tokens';
import { AwesomeIcon, type IconName, type IconType } from '../AwesomeIcon/AwesomeIcon';
import { placeOfMenu } from '../Popup/placement';
import { Popup } from '../Popup/Popup';
import { useAnchor } from '../Popup/useAnchor';
import { Text, textOf } from '../Text/Text';
import { Touchable, type TouchableProps } from '../Touchable/Touchable';

export type MenuOption = Pick<TouchableProps, 'needsLook'> & {
  label: string;
  onClick: () => void;
  /**
   * Leaves the action out of the menu; the others move up without a gap.
   */
  hideOption?: boolean;
};

type DropdownButtonProps = {
  menuOptions: MenuOption[];
  /** A button without a label, an icon and an arrow shows three dots. */
  label?: string;
  /** Spoken after the button's name, to tell apart the buttons of a screen that have the same name. */
  about?: string;
  /**
   * Shown before the label, which then gets a wider left margin. It also replaces the three dots.
   */
  iconName?: IconName;
  iconType?: IconType;
  showArrow?: boolean;
  /**
   * The active colours apply while the menu is open, the inactive ones while it is closed.
   */
  colorActive?: ColorValue;
  colorInactive?: ColorValue;
  bgActive?: ColorValue;
  bgInactive?: ColorValue;
  /** Aligns the menu with the button's left edge in place of its right edge. */
  toRight?: boolean;
  /** Places the menu 16 pixels from the screen's edge, wherever the button is. */
  isHeader?: boolean;
};

/** A button with a menu of actions. */
export function DropdownButton({
  menuOptions,
  label,
  about,
  iconName,
  iconType = 'solid',
  showArrow = false,
  colorActive = 'gray.600',
  colorInactive = 'gray.600',
  bgActive = 'gray.200',
  bgInactive = 'transparent',
  toRight,
  isHeader,
}: DropdownButtonProps) {
  const { ref, frame, isOpen, open, close } = useAnchor();
  const color = isOpen ? colorActive : colorInactive;
  // A given icon is used in any case. Without one, a label or an arrow is enough to leave the icon
  // out, and only a button with none of the three gets the dots.
  const icon = iconName ?? (label || showArrow ? undefined : 'ellipsis-vertical');
  // `collapsable={false}` keeps a native view for the ref on Android, which may otherwise drop a
  // view that only does layout. The spoken name leaves out a missing `about`: a button without a
  // label is 'Mais opções', and with `about` set to 'Casa' it is 'Mais opções: Casa'.
  return (
    <View ref={ref} collapsable={false} style={styles.place}>
      <Touchable
        accessibilityLabel={[textOf(label ?? 'accessibility.component.dropdown_button.button'), about]
          .filter(Boolean)
          .join(': ')}
        aria-expanded={isOpen}
        bg={isOpen ? bgActive : bgInactive}
        style={styles.button}
        onPress={open}
      >
        {icon ? <AwesomeIcon icon={icon} type={iconType} color={color} /> : null}
        {label ? (
          <Text color={color} fontWeight="500" ml={iconName ? 't4' : 't1'} mr="t1">
            {label}
          </Text>
        ) : null}
        {showArrow ? (
          <AwesomeIcon icon={isOpen ? 'chevron-up' : 'chevron-down'} color={color} size="sm" />
        ) : null}
      </Touchable>
      <Popup
        isOpen={isOpen}
        onClose={close}
        place={(menu, window) => placeOfMenu(frame, menu, window, { toRight, isHeader })}
        style={styles.menu}
      >
        {menuOptions
          .filter(({ hideOption }) => !hideOption)
          .map(({ label: option, onClick, needsLook }, index) => (
            <Touchable
              key={index}
              accessibilityLabel={option}
              hitSlop={0}
              needsLook={needsLook}
              px="t6"
              py="t3"
              onPress={() => {
                // The action runs before the menu closes, so if it throws, `close` isn't reached.
                // A promise that it returns isn't awaited.
                onClick();
                close();
              }}
            >
              <Text color="gray.500" fontWeight="500">
                {option}
              </Text>
            </Touchable>
          ))}
      </Popup>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { zIndex: 1, marginRight: space['t1/2'] },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: space.t1,
    paddingHorizontal: space['t5/2'],
    borderRadius: 4,
  },
  menu: { paddingVertical: space.t2, borderRadius: radius.control, boxShadow: '0 4px 8px #00000014' },
});
