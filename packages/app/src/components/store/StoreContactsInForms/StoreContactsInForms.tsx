/*
 * Shows a button for each contact that `useContacts` knows, with the handler that opens it. A
 * contact without a text gets no button.
 */
import { ContactItem } from '~/components/kit/ContactItem/ContactItem';
import { Container, type ContainerProps } from '~/components/kit/Container/Container';
import { Text, textOf } from '~/components/kit/Text/Text';
import { Touchable } from '~/components/kit/Touchable/Touchable';
import { useContacts } from './useContacts';

/** Buttons with which the customer calls or writes to the retailer. */
export function StoreContactsInForms(props: Omit<ContainerProps, 'children'>) {
  const { contacts, handlePhoneOpen, handleWhatsappOpen, handleEmailOpen } = useContacts();
  // The position in this array goes into the key and the test id, and it is counted before
  // contacts are left out. Without a WhatsApp number the e-mail button is therefore still
  // `storeContactsInFormsButton_2`. A new row belongs at the end if the existing ids are to stay.
  // `as const` keeps the icon names as literal types.
  const rows = [
    { icon: 'phone', text: contacts?.phone, onPress: handlePhoneOpen },
    { icon: 'whatsapp', iconType: 'brands', text: contacts?.whatsapp, onPress: handleWhatsappOpen },
    { icon: 'envelope', iconType: 'regular', text: contacts?.contactEmail, onPress: handleEmailOpen },
  ] as const;

  return (
    <Container gap="t2" {...props}>
      <Text fontSize="md" textAlign="center">
        component.store_contacts_in_forms.title
      </Text>
      {rows.map(
        ({ text, onPress, ...row }, position) =>
          text && (
            <Touchable
              key={position}
              accessibilityLabel={`${textOf('accessibility.component.store_contacts_in_forms.button')}: ${text}`}
              testID={`storeContactsInFormsButton_${position}`}
              onPress={onPress}
            >
              <ContactItem {...row} text={text} />
            </Touchable>
          ),
      )}
    </Container>
  );
}
