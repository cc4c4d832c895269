/*
 * Shows a microphone button and the two sheets it can lead to, one for listening and one for a
 * refused microphone. `useVoiceRecognizer` holds the state, and its `openSheet` names the sheet to
 * show, so the two are never open together. The components here draw that state and pass presses
 * and closings back to the hook. `onOpen` and `onClosed` tell the parent when the customer turns
 * to the voice search and leaves it.
 */
import { useSyncExternalStore } from 'react';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';
import { platformSwitch } from '~/platform/platformSwitch';
import { speech } from '~/platform/speech';
import { FieldButton } from '../FieldButton/FieldButton';
import { PermissionSheet } from '../PermissionSheet/PermissionSheet';
import { MicButton } from './MicButton';
import { useVoiceRecognizer, type VoiceRecognizerOptions } from './useVoiceRecognizer';

type VoiceRecognizerProps = VoiceRecognizerOptions & {
  /**
   * Runs on each press of the button, before the voice search itself starts.
   */
  onOpen?: () => void;
  /** Runs once the customer has closed its sheet. */
  onClosed?: () => void;
};

/**
 * Gives React nothing to listen to, so availability is only read again when the component renders.
 * It stands outside the component because a new function on each render would make React subscribe
 * again.
 */
const subscribe = () => () => {};

/**
 * The last part of a translation key: each value needs its text under `inactive_sheet.message`,
 * which is then put into the refusal message.
 */
const permissions = platformSwitch({ iOS: 'ios_permissions', mobile: 'android_permissions' });

/** A button to search by voice. Devices without speech recognition don't show it. */
export function VoiceRecognizer(options: VoiceRecognizerProps) {
  // the server can't know whether the browser recognises speech
  const isAvailable = useSyncExternalStore(subscribe, speech.isAvailable, () => false);
  // The hook is called in `Recognizer`, so it doesn't run where speech is unavailable. While a
  // page from the server is hydrated the answer is `false`, and the button appears right after.
  return isAvailable ? <Recognizer {...options} /> : null;
}

/**
 * Keeps `onOpen` and `onClosed` for itself and gives the hook the rest. For the refusal sheet,
 * `PermissionSheet` calls `onClosed` right after `onClose`.
 */
function Recognizer({ onOpen, onClosed, ...options }: VoiceRecognizerProps) {
  const voice = useVoiceRecognizer(options);
  const { openSheet, isRecognizing, result } = voice;
  return (
    <>
      <FieldButton
        icon="microphone"
        accessibilityLabel="accessibility.component.search_bar.voice"
        testID="voice_search_trigger"
        onPress={() => {
          // Comes first, so that the parent is prepared before a sheet opens. `SearchBar` uses it
          // to put the searched term back into an emptied field.
          onOpen?.();
          void voice.onTrigger();
        }}
      />
      <ContentSheet
        open={openSheet === 'listening'}
        label="component.voice_recognizer.title"
        onClose={() => {
          // `openSheet` comes from the latest render: it is still `listening` if the customer
          // closes the sheet, but not if the hook has moved on. In `SearchBar` this keeps the
          // focus from returning to the field after a search by voice.
          if (openSheet === 'listening') onClosed?.(); // otherwise it has closed by itself
          // Runs however the sheet was closed. If the customer closed it, this is how the hook
          // learns of it and drops what was heard so far.
          voice.onClose();
        }}
      >
        <Container alignItems="center" gap="t5" pb="t5">
          <Text role="heading" fontSize="xl" fontWeight="600" textAlign="center">
            component.voice_recognizer.title
          </Text>
          <MicButton active={isRecognizing} onPress={voice.onListen} />
          <Text raw aria-live="polite" fontSize="md" textAlign="center" color="gray.600">
            {isRecognizing && result
              ? `"${result}"`
              : translate(`component.voice_recognizer.${isRecognizing ? 'listening' : 'retry_message'}`)}
          </Text>
        </Container>
      </ContentSheet>
      <PermissionSheet
        isOpen={openSheet === 'refused'}
        title="component.voice_recognizer.inactive_sheet.title"
        message={translate('component.voice_recognizer.inactive_sheet.message.main', {
          permissionText: translate(`component.voice_recognizer.inactive_sheet.message.${permissions}`),
        })}
        activateLabel="component.voice_recognizer.inactive_sheet.activate_button"
        name="voice"
        onClose={voice.onCloseRefusal}
        onClosed={onClosed}
      />
    </>
  );
}
