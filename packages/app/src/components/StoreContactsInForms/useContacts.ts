/*
 * Gathers the phone, WhatsApp and e-mail contacts and the handlers that open them. The company
 * query and the app's configuration are brought to one shape, so the handlers needn't know which
 * of the two answered.
 */
import { useApp } from '../../contexts/app/AppProvider';
import { IAppType } from '../../contexts/app/appType';
import { useCompanyContactsQuery } from '../../graphql/stores/companyContacts';
import { translate } from '../../i18n/translate';
import { openAddress } from '../../platform/openAddress';

/** How to reach the retailer, and what opens each way. A shop's own record goes before the configuration. */
export function useContacts() {
  const { appType, configuration } = useApp();
  const hasShop = appType === IAppType.Phygital || appType === IAppType.EcommerceOnly;
  // For other app types the query is skipped, `data` stays undefined and the configuration serves.
  const { data } = useCompanyContactsQuery({ fetchPolicy: 'cache-and-network', skip: !hasShop });

  const known = configuration && {
    contactEmail: configuration.contacts?.emails?.[0] ?? '',
    phone: configuration.contacts?.phones?.[0] ?? '',
    whatsapp: null,
  };
  // While neither source has loaded, `contacts` is undefined, hence the optional chaining in the
  // handlers.
  const contacts = data?.company ?? known;

  return {
    contacts,
    handlePhoneOpen: () => openAddress(`tel:+550${contacts?.phone ?? ''}`),
    handleWhatsappOpen() {
      // Strips all but digits, so "(19) 99155-0707" becomes "19991550707".
      const number = contacts?.whatsapp?.replace(/\D/g, '') ?? '';
      return openAddress(
        `https://wa.me/55${number}?text=${translate('screen.store_forms.whatsapp_message')}`,
      );
    },
    handleEmailOpen: () => openAddress(`mailto:${contacts?.contactEmail ?? ''}`),
  };
}
