/*
 * Gives the recovery forms a way out: a short question and an underlined link that makes the
 * store's contacts the active form through the auth context. It keeps no state, so a form can
 * place it below its own controls without passing anything in.
 */
import { Container } from '~/components/kit/Container/Container';
import { Text } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useAuth } from '../../AuthProvider';

/** Leads customers who get no code to the store's contacts. */
export function CommonHelpInfo() {
  const { onChangeActiveForm } = useAuth();
  return (
    <Container alignItems="center" mt="t5" gap="t1">
      <Text textAlign="center">screen.auth.common_form.having_problems</Text>
      <Touchable
        accessibilityLabel={null}
        testID="storeContactsLinkButton"
        onPress={() => onChangeActiveForm('storeContacts')}
      >
        <Text fontWeight="600" color="info.color" textAlign="center" textDecoration="underline">
          screen.auth.common_form.contact_store
        </Text>
      </Touchable>
    </Container>
  );
}
