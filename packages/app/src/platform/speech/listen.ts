/*
 * Turns the recognizer's events into calls of one listener. `isListening` guards the callbacks,
 * and `stop` ends them all by clearing it and removing the subscriptions.
 */
import { ExpoSpeechRecognitionModule as recognizer } from 'expo-speech-recognition';
import type { Speech } from './types';

export const isAvailable = () => recognizer.isRecognitionAvailable();

export const listen: Speech['listen'] = (language, { onStart, onText, onFailure }) => {
  let isListening = true;
  let hasText = false;

  const subscriptions = [
    recognizer.addListener('start', () => isListening && onStart()),
    recognizer.addListener('result', ({ results }) => {
      // Blank guesses are dropped: [" leite ", ""] becomes ["leite"], and a result with only
      // blanks isn't reported.
      const texts = results.map(({ transcript }) => transcript.trim()).filter(Boolean);
      if (!isListening || !texts.length) return;
      hasText = true;
      onText(texts);
    }),
    recognizer.addListener('error', ({ error }) => fail(error === 'not-allowed')),
    recognizer.addListener('end', () => hasText || fail(false)),
  ];
  const stop = () => {
    isListening = false;
    subscriptions.forEach((subscription) => subscription.remove());
  };
  // An "error" may be followed by "end"; the first one stops everything, so the failure is
  // reported once.
  const fail = (isRefused: boolean) => {
    if (!isListening) return;
    stop();
    onFailure(isRefused);
  };

  try {
    recognizer.start({ lang: language, interimResults: true, maxAlternatives: 3 });
  } catch (error) {
    // The caller gets the exception instead of `onFailure`, and no subscription is left behind.
    stop();
    throw error;
  }
  return () => {
    // After a failure there is nothing left to abort.
    if (!isListening) return;
    stop();
    recognizer.abort();
  };
};
