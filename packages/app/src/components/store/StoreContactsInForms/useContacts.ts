import { useApp } from '~/contexts/app/AppProvider';
import { IAppType } from '~/contexts/app/appType';
import { useCompanyContactsQuery } from '~/graphql/stores/companyContacts';
import { openAddress } from '~/platform/openAddress';
import { emailAddress, phoneAddress, whatsappAddress } from '~/rules/contacts';

/** How to reach the retailer, and what opens each way. A shop's own record goes before the configuration. */
export function useContacts() {
  const { appType, configuration } = useApp();
  const hasShop = appType === IAppType.Phygital || appType === IAppType.EcommerceOnly;
  const { data } = useCompanyContactsQuery({ fetchPolicy: 'cache-and-network', skip: !hasShop });

  const known = configuration && {
    contactEmail: configuration.contacts?.emails[0] ?? '',
    phone: configuration.contacts?.phones[0] ?? '',
    whatsapp: null,
  };
  const contacts = data?.company ?? known;

  return {
    contacts,
    handlePhoneOpen: () => openAddress(phoneAddress(contacts?.phone)),
    handleWhatsappOpen: () => openAddress(whatsappAddress(contacts?.whatsapp)),
    handleEmailOpen: () => openAddress(emailAddress(contacts?.contactEmail)),
  };
}
