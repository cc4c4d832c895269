import { ProductSortByType } from '~/graphql/enums';
import type { ActionLink } from '../actionLink/actionTarget';

const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

const asNumber = (value: unknown) => (typeof value === 'number' ? value : undefined);

const isSortBy = (value: unknown): value is ProductSortByType =>
  typeof value === 'string' && Object.hasOwn(ProductSortByType, value);

/**
 * Reads a push message's action from its JSON text. Anybody may have written the text, so fields of a wrong type are
 * left out. Throws if the text holds no action.
 */
export function readAction(text: unknown): ActionLink {
  const action: unknown = JSON.parse(String(text));
  if (typeof action !== 'object' || !action || Array.isArray(action)) throw new Error(`No action: ${text}`);
  const fields: Partial<Record<string, unknown>> = { ...action };
  return {
    __typename: asText(fields.type),
    search: asText(fields.search),
    brandIds: Array.isArray(fields.brandIds) ? fields.brandIds.flatMap((id) => asText(id) ?? []) : undefined,
    sortBy: isSortBy(fields.sortBy) ? fields.sortBy : undefined,
    minimumPrice: asNumber(fields.minimumPrice),
    maximumPrice: asNumber(fields.maximumPrice),
    departmentId: asText(fields.departmentId),
    slug: asText(fields.slug),
    productId: asText(fields.productId),
    comboId: asText(fields.comboId),
    orderId: asText(fields.orderId),
    to: asText(fields.to),
  };
}
