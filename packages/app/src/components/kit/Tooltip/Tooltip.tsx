/*
 * Opens a short explanation in a popup beside its trigger. Root creates one anchor and shares it
 * through the context: Trigger attaches the anchor's ref and opens it, Content places the popup by
 * the anchor's frame and closes it. Both therefore have to be rendered inside the same Root.
 */
import { createContext, useContext, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius, space } from '~/theme/tokens';
import { AwesomeIcon, type IconName, type IconType } from '../AwesomeIcon/AwesomeIcon';
import { placeOfTip } from '../Popup/placement';
import { Popup } from '../Popup/Popup';
import { useAnchor } from '../Popup/useAnchor';
import { Touchable } from '../Touchable/Touchable';

/**
 * The empty default only satisfies the type: without a Root, the ref, the frame and the functions
 * are all undefined.
 */
const TooltipContext = createContext({} as ReturnType<typeof useAnchor>);

const Root = ({ children }: PropsWithChildren) => (
  <TooltipContext value={useAnchor()}>{children}</TooltipContext>
);

type TriggerProps = PropsWithChildren<{
  /** Makes the children the trigger, in place of an icon. */
  asChild?: boolean;
  /**
   * The icon's name, type and size count only without asChild; the children show only with it.
   */
  iconName?: IconName;
  iconType?: IconType;
  size?: 'lg' | 'md' | 'sm';
  /** The trigger's spoken name. */
  accessibilityLabel?: string;
}>;

function Trigger({
  children,
  asChild = false,
  iconName = 'ellipsis-vertical',
  iconType,
  size = 'lg',
  accessibilityLabel = 'accessibility.component.tooltip.button',
}: TriggerProps) {
  const { ref, isOpen, open } = useContext(TooltipContext);
  // Shared by both kinds of trigger, so that they have the same name, expanded state and action. A
  // press only opens; closing is left to the popup.
  const press = { testID: 'tooltip', accessibilityLabel, 'aria-expanded': isOpen, onPress: open };
  // collapsable={false} keeps Android from removing a view that merely wraps its child, so the ref
  // has a native view to point at.
  return (
    <View ref={ref} collapsable={false} style={styles.place}>
      {asChild ? (
        <Touchable {...press}>{children}</Touchable>
      ) : (
        <Touchable
          {...press}
          bg={isOpen ? 'gray.200' : 'white'}
          borderColor={isOpen ? 'gray.200' : 'gray.100'}
          style={styles.button}
        >
          <AwesomeIcon icon={iconName} type={iconType} color="gray.600" size={size === 'lg' ? '2xl' : 'sm'} />
        </Touchable>
      )}
    </View>
  );
}

function Content({ children }: PropsWithChildren) {
  // The place depends on the tip and the window too, which Popup supplies, so it is passed as a
  // function and not as a fixed position.
  const { frame, isOpen, close } = useContext(TooltipContext);
  return (
    <Popup
      isOpen={isOpen}
      onClose={close}
      place={(tip, window) => placeOfTip(frame, tip, window)}
      style={styles.tip}
    >
      {children}
    </Popup>
  );
}

/** A short explanation beside what it explains. */
export const Tooltip = { Root, Trigger, Content };

const styles = StyleSheet.create({
  place: { zIndex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: space['t3/2'],
    borderWidth: 1,
    borderRadius: radius.control,
  },
  tip: {
    paddingVertical: space.t2,
    paddingHorizontal: space.t4,
    borderRadius: 4,
    boxShadow: '0 4px 8px rgba(0, 0, 0, 0.24)',
  },
});
