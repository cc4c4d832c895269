/*
 * Builds the two menus of the settings and holds which terms are open. Most rows navigate, while
 * those for terms only set `termsToShow`, which the screen turns into an open sheet.
 */
import { useOpenSheet } from '~/components/kit/BottomSheet/useOpenSheet';
import { useApp } from '~/contexts/app/AppProvider';
import { hasClub, hasShop } from '~/contexts/app/appType';
import { useNavigator } from '~/navigation/useNavigator';

/** What each row of the settings opens. The ids are also the keys of the rows' texts. */
export function useConfigMenu() {
  const { configuration, loyaltyTerms: terms } = useApp();
  const { navigate, push } = useNavigator();
  const { openSheet: termsToShow, open: showTerms, close } = useOpenSheet<'club' | 'ecommerce'>();

  // The order of the keys is the order of the rows. A row for terms needs both the feature and a
  // text: when either is missing, the spread value is falsy and adds no key. An app with only a
  // club thus shows `club_terms` and no `ecommerce_terms`.
  return {
    consumerMenu: {
      my_data: () => navigate('my_profile'),
      my_addresses: () => navigate('my_addresses'),
      change_password: () => navigate('change_password'),
    },
    generalMenu: {
      tutorial: () => push('how_app_works', { firstTime: false, lastStep: false }),
      ...(hasShop(configuration) &&
        terms?.ecommerceTerms?.content && { ecommerce_terms: () => showTerms('ecommerce') }),
      ...(hasClub(configuration) && terms?.loyaltyTerms?.content && { club_terms: () => showTerms('club') }),
      contact_us: () => navigate('contact_us'),
      work_us: () => navigate('work_us'),
    },
    termsToShow,
    onCloseTerms: close,
  };
}
