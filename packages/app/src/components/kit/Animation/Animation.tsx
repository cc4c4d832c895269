import { useImperativeHandle, useState, type ComponentType, type Ref } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '~/hooks/useReducedMotion';
import { ErrorAnimation } from '~/resources/animations/ErrorAnimation';
import { SuccessAnimation } from '~/resources/animations/SuccessAnimation';
import { makeStyles } from '~/theme/ThemeContext';
import { Spinner } from '../Spinner/Spinner';

type AnimationType = 'success' | 'error' | 'loading';
type AnimationImage = ComponentType<{ still: boolean }>;

interface AnimationOverlay {
  setImage(type: AnimationType, image: AnimationImage | null): void;
  setVisibility(isVisible: boolean): void;
}

interface ShowOptions {
  autoHide?: boolean;
  /** Milliseconds until it hides by itself. */
  duration?: number;
  /** Runs once, right after the overlay next hides. */
  callback?: () => void;
}

const images: Partial<Record<string, AnimationImage>> = { success: SuccessAnimation, error: ErrorAnimation };

let overlay: AnimationOverlay | null = null;
let pendingCallback: (() => void) | null = null;
let hideTimer: ReturnType<typeof setTimeout> | undefined;

function setRef(instance: AnimationOverlay | null) {
  overlay = instance;
}

/** Shows how an order or a payment ended; any type but "success" and "error" is a spinner. */
function show(type: string, { autoHide = true, duration = 2500, callback }: ShowOptions = {}) {
  pendingCallback = callback ?? null;
  if (!overlay) return;
  // the timer of an earlier overlay must not hide this one
  clearTimeout(hideTimer);
  const image = images[type] ?? null;
  overlay.setImage(image ? (type as AnimationType) : 'loading', image);
  overlay.setVisibility(true);
  if (autoHide) hideTimer = setTimeout(hide, duration);
}

function hide() {
  if (!overlay) return;
  clearTimeout(hideTimer);
  overlay.setVisibility(false);
  // cleared before it runs, because the callback may show the next overlay with a callback of its own
  const callback = pendingCallback;
  pendingCallback = null;
  callback?.();
}

/** The app's only full-screen overlay. The root mounts it; any module can show and hide it. */
export function Animation({ ref }: { ref?: Ref<AnimationOverlay> }) {
  const [isVisible, setVisibility] = useState(false);
  const [{ type, image: Image }, setShown] = useState<{ type: AnimationType; image: AnimationImage | null }>({
    type: 'loading',
    image: null,
  });
  const still = useReducedMotion();
  const styles = useStyles();
  useImperativeHandle(
    ref,
    () => ({ setImage: (type, image) => setShown({ type, image }), setVisibility }),
    [],
  );

  if (!isVisible) return null;
  if (!Image) {
    return (
      <View style={styles.loading} accessibilityViewIsModal>
        <Spinner size="large" />
      </View>
    );
  }
  return (
    <Modal
      animationType={still ? 'none' : 'slide'}
      supportedOrientations={['portrait', 'landscape']}
      statusBarTranslucent
      navigationBarTranslucent
    >
      <View style={[styles.outcome, styles[type]]}>
        <View style={styles.stage}>
          <Image still={still} />
        </View>
      </View>
    </Modal>
  );
}

Animation.setRef = setRef;
Animation.getRef = () => overlay;
Animation.show = show;
Animation.hide = hide;

const useStyles = makeStyles(({ colors }) => ({
  loading: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  outcome: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  success: { backgroundColor: colors.client.primaryLight.backgroundColor },
  error: { backgroundColor: colors.danger.backgroundColor },
  stage: { width: '100%', maxWidth: 360, maxHeight: '100%', aspectRatio: 1 },
}));
