/*
 * Chooses one source for the contacts and builds the handlers on it, so that the text shown and
 * the address opened agree.
 */
import { useApp } from '~/contexts/app/AppProvider';
import { IAppType } from '~/contexts/app/appType';
import { useCompanyContactsQuery } from '~/graphql/stores/companyContacts';
import { openAddress } from '~/platform/openAddress';
import { emailAddress, phoneAddress, whatsappAddress } from '~/rules/contacts';

/** The retailer's contacts, from the shop's own record or else from the configuration, and functions that open them. */
export function useContacts() {
  const { appType, configuration } = useApp();
  const hasShop = appType === IAppType.Phygital || appType === IAppType.EcommerceOnly;
  const { data } = useCompanyContactsQuery({ fetchPolicy: 'cache-and-network', skip: !hasShop });

  // Takes the first e-mail and phone of the configuration, and stays empty until that is there.
  const known = configuration && {
    contactEmail: configuration.contacts?.emails[0] ?? '',
    phone: configuration.contacts?.phones[0] ?? '',
    whatsapp: null,
  };
  // The record replaces the configuration as a whole: a phone missing from it isn't filled in from
  // there.
  const contacts = data?.company ?? known;

  return {
    contacts,
    handlePhoneOpen: () => openAddress(phoneAddress(contacts?.phone)),
    handleWhatsappOpen: () => openAddress(whatsappAddress(contacts?.whatsapp)),
    handleEmailOpen: () => openAddress(emailAddress(contacts?.contactEmail)),
  };
}
