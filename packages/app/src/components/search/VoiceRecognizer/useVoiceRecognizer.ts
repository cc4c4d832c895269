/*
 * Asks for permission to use speech, listens, and hands over the latest text once no newer one has
 * come for `searchDelay`. `onTrigger` opens a sheet and, if allowed, goes on to `onListen`, which
 * can also be called alone to start anew. One timer serves first the wait for a word and then the
 * wait for a better text.
 */
import { useEffect, useRef, useState } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { useIsShown } from '~/hooks/useIsShown';
import { translate } from '~/i18n/translate';
import { speech } from '~/platform/speech';
import { currentLanguage } from '~/utils/currentLanguage';

export interface VoiceRecognizerOptions {
  /** Receives what the customer said, in lower case. */
  onRecognitionEnd: (text: string) => void;
  /** After so many milliseconds without a word the customer is told that nothing was heard. */
  timeout?: number;
}

/** Milliseconds to wait for a better text before the search starts. */
const searchDelay = 1200;

export function useVoiceRecognizer({ onRecognitionEnd, timeout = 5000 }: VoiceRecognizerOptions) {
  const { openSheet, open, close } = useOpenSheet<'listening' | 'refused'>();
  const [isRecognizing, setRecognizing] = useState(false);
  const [result, setResult] = useState('');
  const { showSnackbar, hideSnackbar } = useSnackBar();
  const isShown = useIsShown();

  const stopListening = useRef(() => {});
  /** The timer for the failure message, or for the search. */
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Replaces the pending action, so a first text after 3000 ms cancels the failure message due at
  // 5000 ms and starts the 1200 ms wait.
  const schedule = (action: () => void, delay: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(action, delay);
  };

  const stop = () => {
    stopListening.current();
    clearTimeout(timer.current);
  };
  const reset = () => {
    stop();
    setRecognizing(false);
    setResult('');
  };
  // The `stop` of the first render is enough here, because it reads the current session and timer
  // from refs.
  useEffect(() => stop, []);

  function onClose() {
    reset();
    close('listening');
  }

  function onListen() {
    hideSnackbar();
    // Ends the session before, so that two never listen at once.
    reset();
    try {
      stopListening.current = speech.listen(currentLanguage(), {
        onStart() {
          setRecognizing(true);
          schedule(() => {
            reset();
            showSnackbar(translate('component.voice_recognizer.recognition_fail'), 'danger');
          }, timeout);
        },
        onText([best]) {
          setResult(best);
          schedule(() => {
            onClose();
            // `onClose` has emptied `result` by now, but `best` still holds the text.
            onRecognitionEnd(best.toLowerCase());
          }, searchDelay);
        },
        onFailure(isRefused) {
          setRecognizing(false);
          // After other failures the timer runs on, so a text already heard is still searched for.
          if (!isRefused) return;
          stop();
          open('refused');
        },
      });
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
  }

  async function onTrigger() {
    const isAllowed = await speech.askPermission();
    // The screen may have gone while the permission was being asked for.
    if (!isShown()) return;
    open(isAllowed ? 'listening' : 'refused');
    if (isAllowed) onListen();
  }

  return {
    openSheet,
    isRecognizing,
    result,
    onTrigger,
    onListen,
    onClose,
    onCloseRefusal: () => close('refused'),
  };
}
