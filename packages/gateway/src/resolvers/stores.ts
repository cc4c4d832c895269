/*
 * Describes the retailer's sites in the three shapes that clients ask for: the online store, the
 * club's unit, and the entry in the app's store list. The resolvers first choose sites, by
 * position, postal code, slug, id, flag or name, and then convert each one. siteIds gives a site a
 * separate id for each system, so the shapes carry different ids for the same place. The
 * retailer's shop and club switches decide which lists and ids are filled.
 */
import { plain, slugify } from '~/utils/text';
import type { Account } from '../account';
import type { Call, Resolvers } from '../call';
import type { Place, Site } from '../data/stores';
import { notFound } from '../errors';
import { picturePath } from '../pictures';
import { distance, streetAt } from '../places/search';
import { homeOf } from '../shop/home';
import { findSite, sellingSites, siteIds } from '../sites';

/**
 * A house number that is empty or 0 goes out as null. showUnit writes a text in its address line
 * instead.
 */
const address = ({ postalCode, street, houseNumber, neighborhood, city }: Site) => ({
  postalCode,
  street,
  neighborhood,
  number: houseNumber || null,
  city,
});

/**
 * What homeOf returns replaces fields of the same name above it, and the account's changes replace
 * both, so the order of the two spreads matters. The club's id and picture are null for a retailer
 * without a club.
 */
function store(site: Site, account: Account) {
  const { retailer } = account;
  const ids = siteIds(site);
  return {
    id: ids.store,
    ecommerceId: ids.shop,
    clubId: retailer.club ? ids.unit : null,
    clubOfferImage: retailer.club ? picturePath(retailer, 'badge') : null,
    name: site.name,
    active: true,
    cnpj: `1122233300${String(site.number).padStart(2, '0')}81`,
    phone: retailer.phone,
    whatsapp: retailer.whatsapp,
    slug: slugify(site.name),
    logoMobile: picturePath(retailer, 'logo'),
    logo: picturePath(retailer, 'logo'),
    headOffice: site.number === 1,
    itemsObservation: true,
    customCartObservation: 'Sua compra vem em caixas retornáveis: devolva as vazias na entrega seguinte.',
    observationStepTimeDelivery: 'Deixe alguém em casa para receber a compra no horário escolhido.',
    observationStepTimePickUp: 'Leve um documento com foto e procure o balcão de retirada.',
    observationPaymentDelivery: 'O valor final pode mudar com o peso dos produtos.',
    observationPaymentPickUp: 'Quem paga na retirada paga no balcão, antes de levar a compra.',
    validPhoneRequiredForOnlinePayment: false,
    useClearSale: false,
    externalSalesAllowed: site.sellsOnline,
    requireAddressOnReceipt: site.number === 2,
    requireConsumerDocOnReceipt: true,
    observationInProduct: false,
    showProporcionalPrice: true,
    notesFooter:
      '<p>Ofertas válidas para compras pelo aplicativo, enquanto durarem os estoques. Imagens ilustrativas.</p>',
    logisticType: site.logistic,
    coordinates: site.coordinates,
    address: address(site),
    ...homeOf(account, site),
    ...account.changes.store,
  };
}

/**
 * Also used for points, raffles and receipts, so a change of shape here reaches all of those
 * answers. A site without coordinates keeps its empty value as location, which saves reading lat
 * and lng from it.
 */
export const showUnit = (site: Site) => {
  const ids = siteIds(site);
  const { city } = site;
  return {
    _id: ids.unit,
    id_erp: ids.backOffice,
    ecommerce_id: ids.shop,
    name: site.name,
    mobile: site.isOffered,
    address: `${site.street}, ${site.houseNumber || 'Sem Número'}, ${site.neighborhood}, ${city.name} - ${city.state.federativeUnit}`,
    address_components: {
      street: site.street,
      number: site.houseNumber,
      neighborhood: site.neighborhood,
      postal_code: site.postalCode,
      city: city.id,
      city_name: city.name,
      federative_unit: city.state.federativeUnit,
      federative_unit_name: city.state.name,
    },
    location: site.coordinates && {
      type: 'Point',
      coordinates: [site.coordinates.lat, site.coordinates.lng],
    },
  };
};

/**
 * Takes the point first and returns a test for filter. The site's delivery value is a radius in
 * the unit that distance returns, and its edge still counts as inside. A site without coordinates
 * never matches.
 */
const delivers = (point: Place) => (site: Site) =>
  site.coordinates !== null && distance(point, site.coordinates) <= site.delivery;

interface StoreFilter {
  coordinates?: Place | null;
  postalCode?: string | null;
  pickup?: boolean | null;
}

/** The stores that serve a position or, without one, a postal code. The app sends 0, 0 if it has no position. */
function sitesFor(account: Account, { coordinates, postalCode, pickup }: StoreFilter): readonly Site[] {
  if (!account.retailer.shop) return [];
  const sites = sellingSites(account);
  // The first hint that is present decides alone: position, then postal code, then pick-up. The
  // pickup filter therefore has no effect once one of the other two is used.
  if (coordinates?.lat && coordinates.lng) return sites.filter(delivers(coordinates));
  if (postalCode) {
    const street = streetAt(postalCode);
    // An unknown postal code gives no stores, rather than falling through to the full list.
    return street ? sites.filter(delivers(street.coordinates)) : [];
  }
  return pickup ? sites.filter((site) => site.pickUp) : sites;
}

const hours = (start: string, finish: string) => [{ start, finish }];

/**
 * CLUB is also the result when both values are false.
 */
function storeTypeOf(hasShop: boolean, hasClub: boolean) {
  if (hasShop && hasClub) return 'PHYGITAL';
  return hasShop ? 'ECOMMERCE' : 'CLUB';
}

function appStore(site: Site, account: Account) {
  const { retailer } = account;
  const ids = siteIds(site);
  const weekdays = hours('07:00', '22:00');
  // A site that serves only the club counts as not selling even if the retailer has a shop. With a
  // club it then shows as CLUB with a null ecommerceId, while its neighbours show as PHYGITAL.
  const isSelling = retailer.shop && !site.isClubOnly;
  // When the site sells, ecommerceId holds the id that store() returns as id, not the one it
  // returns as ecommerceId. The icon takes its colour and badge from the site's flag, and Sunday
  // has two spans because the store closes from 13:00 to 15:00.
  return {
    id: `app-${ids.store}`,
    name: site.name,
    retailerFlagId: site.flag ?? null,
    storeType: storeTypeOf(isSelling, retailer.club),
    ecommerceId: isSelling ? ids.store : null,
    clubId: retailer.club ? ids.unit : null,
    coordinates: site.coordinates,
    address: address(site),
    icon: {
      backgroundColor: account.brand(site.flag).palette.primary,
      image: picturePath(account.brand(site.flag), 'badge'),
    },
    phone: retailer.phone,
    whatsapp: retailer.whatsapp,
    relationshipEmail: `loja${site.number}@${retailer.domain}`,
    officeHours: {
      monday: weekdays,
      tuesday: weekdays,
      wednesday: weekdays,
      thursday: weekdays,
      friday: weekdays,
      saturday: hours('07:00', '21:00'),
      sunday: [...hours('08:00', '13:00'), ...hours('15:00', '20:00')],
      holidays: [],
    },
  };
}

export const storeResolvers: Resolvers = {
  stores: (filter: StoreFilter, { account }) => sitesFor(account, filter).map((site) => store(site, account)),

  store({ id, slug }: { id?: string | null; slug?: string | null }, { account }: Call) {
    // A slug wins over an id. Slugs aren't stored but made from the names, so renaming a site
    // changes its slug, and of two sites with the same slug the first is returned. Only selling
    // sites can be found this way.
    const site = slug
      ? sellingSites(account).find(({ name }) => slugify(name) === slug)
      : findSite(account, id ?? '');
    if (!site) throw notFound('Loja não encontrada');
    return store(site, account);
  },

  appStores: (_, { account }) => account.sites.map((site) => appStore(site, account)),

  // A retailer without a club has no units, so the list is empty whatever the filter. Without a
  // flag the sites of all flags pass. Name and filter both go through plain, so that they are
  // compared in the same form.
  units: (
    { filter, retailerFlagId }: { filter?: string | null; retailerFlagId?: string | null },
    { account },
  ) =>
    account.retailer.club
      ? account.sites
          .filter((site) => !retailerFlagId || site.flag === retailerFlagId)
          .filter(({ name }) => plain(name).includes(plain(filter ?? '')))
          .map(showUnit)
      : [],
};
