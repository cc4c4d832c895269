/*
 * Shows the store's contacts with a way back that depends on how far the login had got. The button
 * and the screen's own back action share one onBack, so they lead to the same place.
 */
import { useGoBack } from '~/components/kit/BackButton/useGoBack';
import { Button } from '~/components/kit/Button/Button';
import { StoreContactsInForms } from '~/components/store/StoreContactsInForms/StoreContactsInForms';
import { Text } from '~/components/kit/Text/Text';
import { useNavigator } from '~/navigation/useNavigator';
import { useAuth } from '../AuthProvider';

/** Where the back button leads, and its label. */
function useStoreContacts() {
  const { checkedUser, onChangeActiveForm } = useAuth();
  const { back } = useNavigator();
  // Without a checked login name there is no earlier step to restore, so back leaves the login.
  if (!checkedUser) return { onBack: back, label: 'button_back' };
  // The password form is of use only to a customer who has a password; others return to the login
  // name.
  return checkedUser.consumerHasPassword
    ? { onBack: () => onChangeActiveForm('passwordForm'), label: 'button_back_to_password' }
    : { onBack: () => onChangeActiveForm('usernameForm'), label: 'button_back_to_username' };
}

/** The store's contacts, for customers who can't log in by themselves. */
export function StoreContacts() {
  const { onBack, label } = useStoreContacts();
  useGoBack(onBack);
  return (
    <>
      <Text role="heading" fontSize="lg" fontWeight="600" textAlign="center" mt="t1" mb="t3">
        screen.auth.store_contacts.title
      </Text>
      <StoreContactsInForms />
      <Button mt={24} testID="contactsBackButton" onPress={onBack}>
        {`screen.auth.store_contacts.${label}`}
      </Button>
    </>
  );
}
