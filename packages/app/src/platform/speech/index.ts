/*
 * Puts speech recognition together for phones: the shared listening code, plus the permissions
 * that the platform demands.
 */
import { ExpoSpeechRecognitionModule as recognizer } from 'expo-speech-recognition';
import { device } from '../device';
import { askFor } from '../permissions';
import { isAvailable, listen } from './listen';
import type { Speech } from './types';

const microphone = {
  read: () => recognizer.getMicrophonePermissionsAsync(),
  request: () => recognizer.requestMicrophonePermissionsAsync(),
};
/** Only iPhones ask for this separately. */
const recognition = {
  read: () => recognizer.getSpeechRecognizerPermissionsAsync(),
  request: () => recognizer.requestSpeechRecognizerPermissionsAsync(),
};

export const speech: Speech = {
  isAvailable,
  // `askFor` requests them in this order, so if recognition is refused, the microphone isn't asked
  // for.
  askPermission: () => askFor(device.platform === 'ios' ? [recognition, microphone] : [microphone]),
  listen,
};
