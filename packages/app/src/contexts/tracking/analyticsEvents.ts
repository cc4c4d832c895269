/*
 * Builds the properties that accompany analytics events from the app's configuration, the company
 * and a snapshot of the session. `commonProperties` puts them together, with helpers for the kind
 * of app and the user. What hasn't loaded yet becomes undefined or an empty string, not an error.
 */
import type { Company, Configuration } from '~/graphql';
import { platformSwitch } from '~/platform/platformSwitch';
import { readTag } from '~/platform/readTag';
import type { Session } from '../session/readSession';

/**
 * A value and a type share this name: the type is the union of the object's values, 'App open' |
 * 'App navigation'.
 */
export const EEventName = { APP_OPEN: 'App open', APP_NAVIGATION: 'App navigation' } as const;
export type EEventName = (typeof EEventName)[keyof typeof EEventName];

const ETypeApp = { PHYGITAL: 'Phygital', CLUB: 'Club', ECOMMERCE: 'Ecommerce' } as const;
const EPlatform = { ANDROID: 'Android', IOS: 'IOS' } as const;

interface Situation {
  configuration: Pick<Configuration, 'club_active' | 'ecommerce_active'> | null | undefined;
  company: Pick<Company, 'domain'> | undefined;
  session: Session;
}

function typeOfApp({ configuration }: Situation) {
  const { club_active: hasClub, ecommerce_active: hasShop } = configuration ?? {};
  // Both flags give 'Phygital', the club alone 'Club'. Without a configuration neither flag is
  // set, and the result is undefined.
  if (hasClub) return hasShop ? ETypeApp.PHYGITAL : ETypeApp.CLUB;
  return hasShop ? ETypeApp.ECOMMERCE : undefined;
}

function userOf({ isLoggedIn, consumer }: Session) {
  // The token decides, not the record: a customer who is logged in but whose record is missing
  // gets five empty strings instead of `{}`.
  if (!isLoggedIn) return {};
  const { email, id, name, gender, phone } = consumer ?? {};
  return { email: email ?? '', id: id ?? '', name: name ?? '', gender: gender ?? '', phone: phone ?? '' };
}

/** The properties that every event has. */
export function commonProperties(situation: Situation) {
  const { company, session } = situation;
  return {
    AppType: typeOfApp(situation),
    Platform: platformSwitch({ android: EPlatform.ANDROID, iOS: EPlatform.IOS }),
    Domain: company?.domain,
    EcommerceStoreName: session.favoriteStore?.name,
    EcommerceStoreID: session.favoriteStore?.ecommerceId,
    ClubUnitName: session.favoriteUnit?.name,
    ClubUnitID: session.favoriteUnit?._id,
    User: userOf(session),
    LoggedIn: session.isLoggedIn,
    AccountID: readTag('ACCOUNT_ID'),
  };
}
