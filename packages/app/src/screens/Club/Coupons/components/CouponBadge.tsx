import { Icons } from '~/resources/icons/Icons';
import type { ColorValue } from '~/theme/colors';
import { CouponRoundedIcon } from './CouponRoundedIcon';

interface CouponBadgeProps {
  ground?: ColorValue;
  /** For a coupon that can't be used any more. */
  isPale?: boolean;
}

/** The coupon icon on a ticket. */
export const CouponBadge = ({
  ground = 'client.secondaryLight.backgroundColor',
  isPale = false,
}: CouponBadgeProps) => (
  <CouponRoundedIcon
    source={Icons.coupon}
    size={48}
    borderWidth={2}
    iconSize="2xl"
    color={`client.secondary${isPale ? 'Light' : ''}.backgroundColor`}
    iconColor={isPale ? 'gray.500' : 'client.secondaryLight.color'}
    ground={isPale ? 'white' : ground}
  />
);
