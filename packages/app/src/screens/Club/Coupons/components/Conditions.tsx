/*
 * Lists the terms of one loaded coupon as titled sections. `Conditions` fills the body of each
 * section from the coupon and hands it as one string to `Condition`, which finds the title by the
 * section's name. The stores section is left out when the coupon has no units.
 */
import type { ResultOf } from 'gql.tada';
import { View } from 'react-native';
import { Text, textOf } from '~/components/kit/Text/Text';
import type { BENEFIT_IN_WALLET_QUERY } from '~/graphql/wallet/benefitInWallet';
import { textsIn } from '~/i18n/textsIn';
import { space } from '~/theme/tokens';
import { currency } from '~/utils/currency';

/**
 * The query's result without null or undefined, so the coupon must have arrived before
 * `Conditions` can be drawn.
 */
export type LoadedCoupon = NonNullable<ResultOf<typeof BENEFIT_IN_WALLET_QUERY>['benefitInWallet']>;

const texts = textsIn('screen.coupon_details.info');

/**
 * Each entry begins with its own line break, so the result can be appended straight to a sentence.
 * No entries give an empty string.
 */
const listOf = (entries: readonly { name: string }[]) => entries.map(({ name }) => `\n● ${name}`).join('');

/** What the coupon gives, and the conditions for a purchase. */
export const Conditions = ({ coupon }: { coupon: LoadedCoupon }) => (
  <>
    <Condition name="reward">
      {textOf(texts('reward.body'), {
        value: currency(coupon.value),
        minimumValue: currency(coupon.minimumValue),
      })}
    </Condition>
    {coupon.units.length > 0 && (
      <Condition name="stores">{textOf(texts('stores.body')) + listOf(coupon.units)}</Condition>
    )}
    <Condition name="products">
      {coupon.products.length
        ? textOf(texts('products.body_with_products'), { count: coupon.minimumProducts ?? 1 }) +
          listOf(coupon.products)
        : textOf(texts('products.body_without_products'))}
    </Condition>
    <Condition name="conditions">{textOf(texts('conditions.body'))}</Condition>
  </>
);

const Condition = ({ name, children }: { name: string; children: string }) => (
  <View style={section}>
    <Text role="heading" fontSize="md" fontWeight="600" mb="t1">
      {texts(`${name}.title`)}
    </Text>
    <Text raw color="gray.600">
      {children}
    </Text>
  </View>
);

const section = { marginTop: space.t4 } as const;
