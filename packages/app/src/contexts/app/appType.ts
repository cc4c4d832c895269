import type { Company, Configuration } from '~/graphql';
import { channel } from '~/platform/channel';
import { metrics } from '~/platform/metrics';

/** Which halves the retailer's app has. */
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

export const hasClub = (configuration: Switches | null | undefined) =>
  configuration?.club[channel].active === true;

/** Apple lets only a shop insist on a person's phone number, date of birth and sex. */
export const asksPeople = (configuration: Switches | null | undefined) =>
  !metrics.is_ios || hasShop(configuration);

interface Received {
  configuration: Switches | null | undefined;
  company: Partial<Company> | null | undefined;
  isLoadingCompany: boolean;
}

/** There is no shop without a company: an app whose company can't be had is the club alone, or nothing. */
export function appTypeOf({ configuration, company, isLoadingCompany }: Received): IAppType {
  if (!configuration || isLoadingCompany) return IAppType.Loading;
  const canSell = hasShop(configuration) && Boolean(company);
  if (hasClub(configuration)) return canSell ? IAppType.Phygital : IAppType.ClubOnly;
  return canSell ? IAppType.EcommerceOnly : IAppType.Unavailable;
}
