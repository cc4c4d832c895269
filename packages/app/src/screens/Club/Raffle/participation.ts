import type { RaffleInfo } from '~/graphql/points/getRaffleById';
import { translate } from '~/i18n/translate';
import { currency } from '~/utils/currency';

type Rules = NonNullable<RaffleInfo['rules']>;

/** The key of the sentence that says how a purchase earns lucky numbers. */
function sentenceOf(
  { type, acceleration_operation: operation, acceleration_value: bonus }: Rules,
  most?: number | null,
) {
  const name = String(type).toLowerCase();
  if (type === 'BY_COUPON_TOTAL_VALUE_ACCELERATOR_PRODUCT') {
    if (operation !== 'MULTIPLY') return `${name}_add`;
    return bonus === 1 ? `${name}_multiply_individual` : `${name}_multiply`;
  }
  if (type === 'BY_COUPON_TOTAL_VALUE_PARTICIPANT_PRODUCT' && most === 1) return `${name}_individual`;
  return name;
}

/** How a customer takes part in a raffle. */
export function participationOf({
  rules,
  max_numbers_per_coupon: most,
}: Pick<RaffleInfo, 'rules' | 'max_numbers_per_coupon'>): string {
  if (!rules?.type) return '';
  const { type, value, acceleration_value } = rules;
  return translate(`screen.raffle.rules.how_to_participate.messages.${sentenceOf(rules, most)}`, {
    // a number of items, or an amount of money
    value: type === 'BY_SELECTED_ITEMS_QUANTITY' ? value : currency(value),
    acceleration_value,
  });
}
