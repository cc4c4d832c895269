import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Button } from '~/components/kit/Button/Button';
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Container } from '~/components/kit/Container/Container';
import { useSnackBar } from '~/components/kit/SnackBar/useSnackBar';
import { Text } from '~/components/kit/Text/Text';
import { translate } from '~/i18n/translate';
import { onForegroundChange } from '~/platform/appState';
import { openSettings } from '~/platform/openSettings';

interface PermissionSheetProps {
  isOpen: boolean;
  title: string;
  message: string;
  /** The label of the button that opens the phone's settings. Browsers can't open theirs, and show no button. */
  activateLabel: string;
  /** The first part of the buttons' test ids. */
  name: string;
  onClose: () => void;
  onClosed?: () => void;
  /** Ways to go on without the permission. */
  children?: ReactNode;
}

/** Says that the app lacks a permission, and opens the phone's settings to grant it. */
export const PermissionSheet = ({ isOpen, title, onClosed, ...content }: PermissionSheetProps) => (
  <ContentSheet
    open={isOpen}
    title={title}
    titleColor="danger.color"
    isClosable={false}
    onClose={() => {
      content.onClose();
      onClosed?.();
    }}
  >
    <Content {...content} />
  </ContentSheet>
);

function Content({
  message,
  activateLabel,
  name,
  onClose,
  children,
}: Omit<PermissionSheetProps, 'isOpen' | 'title' | 'onClosed'>) {
  const { showSnackbar } = useSnackBar();
  // the customer comes back from the settings
  const onReturn = useEffectEvent((inForeground: boolean) => inForeground && onClose());
  useEffect(() => onForegroundChange((inForeground) => onReturn(inForeground)), []);

  return (
    <>
      <Text raw fontSize="md" mb="t6">
        {message}
      </Text>
      {children}
      <Container flexDirection="row" gap="t2">
        <Button flex={1} variant="cancel" testID={`${name}-permission-deny`} onPress={onClose}>
          component.button.cancel
        </Button>
        {openSettings && (
          <Button
            flex={1}
            testID={`${name}-permission-accept`}
            onPress={() =>
              openSettings?.().catch(() => showSnackbar(translate('errors.unexpected'), 'danger'))
            }
          >
            {activateLabel}
          </Button>
        )}
      </Container>
    </>
  );
}
