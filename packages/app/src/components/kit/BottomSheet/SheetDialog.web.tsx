import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SheetDialogProps } from './SheetDialog';

const reachable = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

/** Takes the focus when it opens, keeps it inside, and gives it back to what had it before. */
export function SheetDialog(props: SheetDialogProps) {
  const { label, onDismiss: _, ...rest } = props;
  const view = useRef<View>(null);
  // read before a field inside takes the focus by itself
  const [before] = useState(() => globalThis.document?.activeElement);

  useEffect(() => {
    const dialog = view.current as unknown as HTMLElement;
    if (!dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true });

    const keepInside = (event: KeyboardEvent) => {
      if (event.key !== 'Tab') return;
      const stops = [...dialog.querySelectorAll<HTMLElement>(reachable)].filter(
        (stop) => stop.offsetParent && !stop.matches(':disabled'),
      );
      const [first, last] = [stops[0], stops.at(-1)];
      const focused = document.activeElement;
      const leaves = event.shiftKey ? focused === first || focused === dialog : focused === last;
      if (!leaves && dialog.contains(focused)) return;
      event.preventDefault();
      (event.shiftKey ? last : first)?.focus();
    };
    // a press on the ground outside, or the end of the focused part, leaves the focus nowhere
    const takeBack = (event: FocusEvent) => {
      if (!event.relatedTarget && document.hasFocus()) dialog.focus({ preventScroll: true });
    };
    dialog.addEventListener('keydown', keepInside);
    dialog.addEventListener('focusout', takeBack);
    return () => {
      dialog.removeEventListener('focusout', takeBack);
      dialog.removeEventListener('keydown', keepInside);
      if (before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
    };
  }, [before]);

  return (
    <View
      {...rest}
      ref={view}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
      style={[rest.style, styles.unringed]}
    />
  );
}

const styles = StyleSheet.create({ unringed: { outlineStyle: 'none' } as object });
