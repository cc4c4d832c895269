/*
 * Renders an underlined link and two sheets that take a customer from asking for deletion, through
 * confirming it, to a message once the request was sent. All state lives in useDeleteAccount: two
 * flags say which sheet is open, and the handlers from the same hook move between them. The button
 * and the sheet's own closing share one handler in both sheets, so it makes no difference how a
 * customer dismisses them.
 */
import { ContentSheet } from '~/components/kit/BottomSheet/ContentSheet';
import { Button } from '~/components/kit/Button/Button';
import { Container } from '~/components/kit/Container/Container';
import { Separator } from '~/components/kit/Separator/Separator';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useConsumer } from '~/contexts/session/ConsumerProvider';
import { textsIn } from '~/i18n/textsIn';
import { useBuildValues } from '~/platform/useBuildValues';
import { useDeleteAccount } from './useDeleteAccount';

const texts = textsIn('screen.my_profile');

/** Lets customers ask for the deletion of their account. */
export function DeleteAccount() {
  // Both serve only to name the retailer in the success message: the store's name wins, then the
  // unit's, then APP_NAME. The chain uses ||, so an empty name falls through to the next one too.
  const { favoriteStore, favoriteUnit } = useConsumer();
  const { APP_NAME } = useBuildValues();
  // What remains in deletion is the four handlers: onAsk, onCancel, onConfirm and onClose.
  const { isConfirming, isRequested, isSending, ...deletion } = useDeleteAccount();
  return (
    <>
      <Touchable accessibilityLabel={null} alignSelf="center" py="t3" onPress={deletion.onAsk}>
        <Text color="danger.color" fontWeight="500" textAlign="center" textDecoration="underline">
          {texts('delete_account')}
        </Text>
      </Touchable>

      <ContentSheet open={isConfirming} onClose={deletion.onCancel} title={texts('delete_account')}>
        <Text fontSize="md">{texts('delete_account_msg')}</Text>
        <Separator my="t4" />
        <Container flexDirection="row" gap="t2">
          <Button flex={1} variant="cancel" needsLook onPress={deletion.onCancel}>
            component.button.cancel
          </Button>
          <Button flex={1} variant="primary" loading={isSending} needsLook onPress={deletion.onConfirm}>
            component.button.confirm
          </Button>
        </Container>
      </ContentSheet>

      <ContentSheet open={isRequested} onClose={deletion.onClose} title={texts('delete_success_title')}>
        <Text
          fontSize="md"
          i18nProps={{ store: favoriteStore?.name || favoriteUnit?.name || APP_NAME || '' }}
        >
          {texts('delete_success_msg')}
        </Text>
        <Separator my="t4" />
        <Button variant="primary" needsLook onPress={deletion.onClose}>
          component.button.close
        </Button>
      </ContentSheet>
    </>
  );
}
