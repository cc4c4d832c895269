import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { elementOf } from '~/platform/elementOf.web';
import { tabStopsIn } from '~/platform/tabStops.web';
import type { SheetDialogProps } from './SheetDialog';

/** What gets the focus back from each sheet. Behind the first one stand others, in case it is gone by then. */
const returnsTo = new WeakMap<Element, Element[]>();

/** One sheet can replace another: the second one then gives the focus back to what opened the first. */
function focusedNow(): Element[] {
  const focused = globalThis.document?.activeElement;
  if (!focused) return [];
  const sheet = focused.closest('[role=dialog]');
  return [focused, ...((sheet && returnsTo.get(sheet)) ?? [])];
}

/** Takes the keyboard's focus when it opens, keeps it inside, and gives it back when it closes. */
export function SheetDialog(props: SheetDialogProps) {
  const { label, onDismiss: _, ...rest } = props;
  const view = useRef<View>(null);
  // read during the first render, before a field inside can take the focus
  const [focusedBefore] = useState(focusedNow);

  useEffect(() => {
    const dialog = elementOf(view.current);
    returnsTo.set(dialog, focusedBefore);
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });

    const keepInside = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const stops = tabStopsIn(dialog);
      const [first, last] = [stops[0], stops.at(-1)];
      const focused = document.activeElement;
      const leaves = event.shiftKey ? focused === first || focused === dialog : focused === last;
      if (!leaves && dialog.contains(focused)) return;
      event.preventDefault();
      (event.shiftKey ? last : first)?.focus();
    };
    // nothing has the focus after a press beside the sheet, or when the focused element is removed
    const takeBack = (event: FocusEvent) => {
      if (!event.relatedTarget && document.hasFocus()) dialog.focus({ preventScroll: true });
    };
    dialog.addEventListener('keydown', keepInside);
    dialog.addEventListener('focusout', takeBack);
    return () => {
      dialog.removeEventListener('focusout', takeBack);
      dialog.removeEventListener('keydown', keepInside);
      // another sheet may have opened in the meantime, and has the focus
      if (document.activeElement !== document.body) return;
      const target = focusedBefore.find((element) => element.isConnected);
      if (target instanceof HTMLElement) target.focus({ preventScroll: true });
    };
  }, [focusedBefore]);

  return (
    <View
      {...rest}
      ref={view}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      style={[rest.style, styles.noOutline]}
    />
  );
}

const styles = StyleSheet.create({ noOutline: { outlineStyle: 'none' } as object });
