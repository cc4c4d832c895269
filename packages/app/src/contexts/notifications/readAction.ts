import { ProductSortByType } from '~/graphql/enums';
import type { ActionLink } from '../actionLink/actionTarget';

const asText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : undefined;

const asNumber = (value: unknown) => (typeof value === 'number' ? value : undefined);

const isSortBy = (value: unknown): value is ProductSortByType =>
  typeof value === 'string' && Object.hasOwn(ProductSortByType, value);

/**
 * The action of a push message, which arrives as a JSON text that anybody may have written: what isn't of its
 * field's type is left out. Fails where there is no action.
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
