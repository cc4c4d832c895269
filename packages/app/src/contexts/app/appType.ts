import type { Company, Configuration } from '~/graphql';
import { channel } from '~/platform/channel';
import { metrics } from '~/platform/metrics';

/** Whether the retailer's app has a club, a shop or both. */
export const IAppType = {
  Phygital: 'phygital',
  ClubOnly: 'club',
  EcommerceOnly: 'ecommerce',
  Loading: 'loading',
  Unavailable: 'unavailable',
} as const;
export type IAppType = (typeof IAppType)[keyof typeof IAppType];

type Switches = Pick<Configuration, 'club' | 'ecommerce'>;

export const hasShop = (configuration: Switches | null | undefined) =>
  configuration?.ecommerce[channel].active === true;

export const hasClub = (configuration: Pick<Switches, 'club'> | null | undefined) =>
  configuration?.club[channel].active === true;

/** Whether people must give their phone number, date of birth and sex. On iPhones only a shop may insist on them. */
export const requiresPersonalData = (configuration: Switches | null | undefined) =>
  !metrics.is_ios || hasShop(configuration);

interface Received {
  configuration: Switches | null | undefined;
  company: Partial<Company> | null | undefined;
  isLoadingCompany: boolean;
}

/** A shop needs the company's data. Without them, the app has only its club, or is unavailable. */
export function appTypeOf({ configuration, company, isLoadingCompany }: Received): IAppType {
  if (!configuration || isLoadingCompany) return IAppType.Loading;
  const canSell = hasShop(configuration) && Boolean(company);
  if (hasClub(configuration)) return canSell ? IAppType.Phygital : IAppType.ClubOnly;
  return canSell ? IAppType.EcommerceOnly : IAppType.Unavailable;
}
