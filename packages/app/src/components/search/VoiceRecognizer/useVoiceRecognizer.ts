import { useEffect, useRef, useState } from 'react';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { useIsShown } from '~/hooks/useIsShown';
import { translate } from '~/i18n/translate';
import { speech } from '~/platform/speech';
import { currentLanguage } from '~/utils/currentLanguage';

export interface VoiceRecognizerOptions {
  /** Gets what was said, in small letters. */
  onRecognitionEnd: (text: string) => void;
  /** Milliseconds from the start until nothing heard counts as a failure. */
  timeout?: number;
}

/** A further text within this time replaces the one before. */
const handOverDelay = 1200;

export function useVoiceRecognizer({ onRecognitionEnd, timeout = 5000 }: VoiceRecognizerOptions) {
  const { openSheet, open, close } = useOpenSheet<'listening' | 'refused'>();
  const [isRecognizing, setRecognizing] = useState(false);
  const [result, setResult] = useState('');
  const { showSnackbar } = useSnackBar();
  const isShown = useIsShown();

  const stopListening = useRef(() => {});
  /** Either the failure or the text that waits to be handed over. */
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const schedule = (action: () => void, delay: number) => {
    clearTimeout(pending.current);
    pending.current = setTimeout(action, delay);
  };

  const drop = () => {
    stopListening.current();
    clearTimeout(pending.current);
  };
  const silence = () => {
    drop();
    setRecognizing(false);
    setResult('');
  };
  useEffect(() => drop, []);

  function onClose() {
    silence();
    close('listening');
  }

  function onListen() {
    silence();
    try {
      stopListening.current = speech.listen(currentLanguage(), {
        onStart() {
          setRecognizing(true);
          schedule(() => {
            silence();
            showSnackbar(translate('component.voice_recognizer.recognition_fail'), 'danger');
          }, timeout);
        },
        onText([best]) {
          setResult(best);
          schedule(() => {
            onClose();
            onRecognitionEnd(best.toLowerCase());
          }, handOverDelay);
        },
        onFailure(isRefused) {
          setRecognizing(false);
          if (!isRefused) return;
          drop();
          open('refused');
        },
      });
    } catch {
      showSnackbar(translate('errors.unexpected'), 'warning');
    }
  }

  async function onTrigger() {
    const isAllowed = await speech.askPermission();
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
