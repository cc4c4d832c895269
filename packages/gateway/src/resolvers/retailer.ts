/*
 * Tells the apps and the website who the retailer is and which parts to show: company data,
 * colours, menu, tutorial, terms and flags. Two switches of the retailer, club and shop, decide
 * most of what is turned on or left out. Changes stored in the account are spread over the
 * standard values, so in most answers they win over what is computed here.
 */
import type { Account } from '../account';
import type { Call, Resolvers } from '../call';
import { dayFrom } from '../clock';
import { menuEntries } from '../data/menu';
import { retailers } from '../data/retailers';
import { clubTerms, shopTerms, termsVersions } from '../data/terms';
import { tutorialOf } from '../data/tutorial';
import { picturePath } from '../pictures';

/**
 * The same switch for app and website, in the nested form that the configuration uses for club and
 * ecommerce.
 */
const both = (active: boolean) => ({ app: { active }, web: { active } });

/** Null for a retailer without an online shop. */
function company({ account: { retailer, sites, changes } }: Call) {
  // Tested before anything else, so changes to the company can't bring it back for a retailer
  // without a shop.
  if (!retailer.shop) return null;
  const logo = picturePath(retailer, 'logo');
  // The delivery and pick-up flags are true as soon as one site offers the service. The spread at
  // the end must stay last for the account's changes to replace these values.
  return {
    domain: retailer.domain,
    contactEmail: `contato@${retailer.domain}`,
    phone: retailer.phone,
    whatsapp: retailer.whatsapp,
    numberOfActiveStores: sites.length,
    filterByGeoLocalization: true,
    hasStoresWithDelivery: sites.some(({ delivery }) => delivery > 0),
    hasStoresWithPickUp: sites.some(({ pickUp }) => pickUp),
    googleApiKey: 'sample-key',
    googleApiKeyWeb: 'sample-key',
    useGooglePlaces: retailer.id === 'azulao',
    logoMobile: logo,
    logo,
    favicon: picturePath(retailer, 'badge'),
    linkAppAndroid: '/pages/aplicativo',
    linkAppIos: '/pages/aplicativo',
    facebookAddress: '/pages/redes-sociais',
    instagramAddress: '/pages/redes-sociais',
    thresholdProductExpiration: 3,
    skipInitialStep: false,
    phygitalDomain: `admin.${retailer.domain}`,
    ...changes.company,
  };
}

/**
 * The colours, the logo and the name in shared lists follow the chosen flag through account.brand,
 * while contacts and the club and shop switches belong to the retailer as a whole.
 */
function configuration({ retailerFlagId }: { retailerFlagId?: string | null }, { account }: Call) {
  const { retailer, changes, now } = account;
  const brand = account.brand(retailerFlagId);
  const { palette } = brand;
  // Parts that app and website both colour. The app's composition adds the two below, so it lists
  // five components and the website three.
  const everywhere = [
    { name: 'HEADER', value: 'PRIMARY' },
    { name: 'DEPARTMENTS_CAROUSEL', value: 'PRIMARY' },
    { name: 'LOGO_BACKGROUND', value: 'PRIMARY' },
  ];
  const appOnly = [
    { name: 'BANNERS', value: 'PRIMARY' },
    { name: 'PRODUCT_CARD', value: 'PRIMARY' },
  ];
  // Club and shop are each given twice, as nested switches and as plain booleans. The changes are
  // spread at the top level only, so a change to a nested object such as consumerApp replaces all
  // of it.
  return {
    retailerFlagId,
    accountId: retailer.id,
    contacts: { phones: [retailer.phone], emails: [`contato@${retailer.domain}`] },
    points: { end_date: dayFrom(now(), 370), rate: 1, duration: { scale: 'YEAR', amount: 1 } },
    cashback: {
      end_date: dayFrom(now(), 190),
      observation: 'O cashback fica disponível 24 horas depois da compra.',
    },
    login_configuration: { accepts_legal_person: true },
    sharing: {
      list: { header: `Minha lista de compras do ${brand.name}:`, footer: 'Feita no aplicativo.' },
    },
    club: both(retailer.club),
    ecommerce: both(retailer.shop),
    club_active: retailer.club,
    ecommerce_active: retailer.shop,
    consumerApp: {
      startWithRetailerFlagSelector: retailer.flags.length > 0,
      assets: {
        colors: palette,
        app: {
          colors: {
            ...palette,
            splash: palette.primary,
            composition: { general: 'PRIMARY', components: [...everywhere, ...appOnly] },
          },
          images: { masterIconNavbar: picturePath(brand, 'logo') },
        },
        web: { colors: { ...palette, composition: { general: 'PRIMARY', components: everywhere } } },
      },
    },
    modules: {
      points: { active: retailer.club },
      cashback: { active: retailer.club },
      advanced_discounts: { active: retailer.club },
      cashback_percentage: { active: retailer.club },
    },
    ...changes.configuration,
  };
}

/**
 * The account's own entries come first and pass the same filters as the standard ones. An entry
 * bound to one half is switched off for the other, and the last filter drops what is off in both:
 * with a club but no shop, an entry whose half is 'shop' disappears. An entry with an address
 * links there as EXTERNAL; otherwise its id is the link.
 */
const menuButtons = ({ retailer, changes }: Account) =>
  [...(changes.menu ?? []), ...menuEntries]
    .filter(({ onlyWithoutShop }) => !(onlyWithoutShop && retailer.shop))
    .map(({ id, title, icon, half, address, partner }) => ({
      id,
      title,
      icon,
      iconType: 'INTERNAL',
      link: address ?? id,
      type: address ? 'EXTERNAL' : 'INTERNAL',
      club: retailer.club && half !== 'shop',
      ecommerce: retailer.shop && half !== 'club',
      flagText: '',
      fetchCustomUrl: partner ?? null,
    }))
    .filter(({ club, ecommerce }) => club || ecommerce);

export const retailerResolvers: Resolvers = {
  company: (_, call) => company(call),
  configuration,
  appMenuButtons: (_, { account }) => menuButtons(account),

  tutorial: (_, { account: { retailer } }) =>
    tutorialOf(retailer).map(({ picture, ...slide }) => ({
      ...slide,
      image: picturePath(retailer, picture),
    })),

  // Each text exists only for the half that the retailer runs, and is null otherwise. The
  // account's changes come last, so they can also fill in a null.
  terms: (_, { account: { retailer, changes } }) => ({
    loyaltyTerms: retailer.club ? { content: clubTerms(retailer), version: termsVersions.club } : null,
    ecommerceTerms: retailer.shop ? { content: shopTerms(retailer), version: termsVersions.shop } : null,
    ...changes.terms,
  }),

  // The changes sit in the middle on purpose of order: they can replace the status but not the
  // store address after them.
  checkUpdate: (_, { account }) => ({
    status: 'ok',
    ...account.changes.updateCheck,
    store_url: '/pages/aplicativo',
  }),

  // The first flag in the retailer's list is the default, so the order of that list matters.
  retailerFlags: (_, { account: { retailer } }) =>
    retailer.flags.map((flag, index) => ({
      id: flag.id,
      name: flag.name,
      default: index === 0,
      logoSelectorRetailerFlag: picturePath(flag, 'flag'),
    })),

  // Lists every retailer, whichever account the call belongs to.
  consumerAppAccounts: () => retailers.map(({ id, domain }) => ({ id, domain })),
};
