/*
 * Prepares the pages that list products, for a typed text or for a slug in the address. A slug is
 * first turned into ids, or into a hand-picked list if no department has it. The parameters then
 * choose between the query for products and the one for departments. Titles and descriptions read
 * the answers from the client's cache, so those queries have to be finished by then.
 */
import type { ApolloClient } from '@apollo/client';
import { pageDepartment } from '~/contexts/actionLink/actionTarget';
import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { ECOMMERCE_PRODUCT_CAROUSELS_QUERY } from '~/graphql/catalogue/ecommerceProductCarousels';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';
import { hasSearchCriteria, firstPage, paramsOf } from '~/screens/Ecommerce/Search/searchParams';
import { livePage, pageQuery, type PageRequest } from './storePage';

/**
 * The answer also enters the client's cache, where the title of a department's page is read from
 * it.
 */
const departmentsOf = async (client: ApolloClient, storeId: string) => {
  const { data } = await client.query({
    query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY,
    variables: { storeId },
  });
  return data?.store?.departments ?? [];
};

/** The name under which the store's home shows a hand-picked list. The list itself has none. */
async function nameOfList({ client, store }: PageRequest, slug: string) {
  const query = ECOMMERCE_PRODUCT_CAROUSELS_QUERY;
  const variables = { storeId: store.id };
  // the page itself needs nothing of this answer
  const answer = await client.query({ query, variables, fetchPolicy: 'no-cache' }).catch(() => undefined);
  // Not every action has a slug, hence the check. A failed request or a list that isn't on the
  // home gives undefined, and the page does without the name.
  return answer?.data?.store?.carousels?.find(
    ({ action }) => action && 'slug' in action && action.slug === slug,
  )?.name;
}

/** Finds the department or subdepartment with the name in the address. Other names belong to hand-picked lists. */
async function paramsOfDepartment(request: PageRequest) {
  const { client, store, params } = request;
  // The slug leaves the parameters here, and the ids or the list's slug take its place. The
  // remaining filters are passed on unchanged.
  const { department: slug, ...filters } = params;
  for (const department of await departmentsOf(client, store.id)) {
    if (department.slug === slug) return { ...filters, departmentId: department.id };
    const subdepartment = department.children?.find((child) => child.slug === slug);
    if (subdepartment) {
      return { ...filters, departmentId: department.id, subdepartmentId: subdepartment.id };
    }
  }
  const listName = (await nameOfList(request, slug)) ?? '';
  return { ...filters, departmentId: pageDepartment, slugPage: slug, listName };
}

/**
 * Reads the cache and sends no request. The variables have to equal those in the queries below, or
 * nothing is found.
 */
const foundProducts = ({ client, store, params }: PageRequest) =>
  client.readQuery({ query: PRODUCTS_LIST_QUERY, variables: firstPage(store.id, paramsOf(params)) })
    ?.ecommerceProducts;

/** Whether the store has the hand-picked list in the address. The chosen filters may leave nothing of it. */
async function isKnownList(request: PageRequest) {
  const { departmentId, slugPage, listName } = request.params;
  // Asks no further if there is no list, if it has a name, or if the first answer's count is
  // anything but 0, even a missing one.
  if (!slugPage || listName || foundProducts(request)?.records !== 0) return true;
  const query = PRODUCTS_LIST_QUERY;
  // Drops the filters and asks for one product, since only the count matters. If a price filter
  // leaves 0 of 40 products, this count is still 40 and the list is known.
  const variables = { ...firstPage(request.store.id, paramsOf({ departmentId, slugPage })), pageSize: 1 };
  const answer = await request.client
    .query({ query, variables, fetchPolicy: 'no-cache' })
    .catch(() => undefined);
  // Only a count of 0 makes the list unknown. After a failed request the count is undefined, so
  // the page stays.
  return answer?.data?.ecommerceProducts?.records !== 0;
}

const hasCriteria = ({ params }: PageRequest) => hasSearchCriteria(paramsOf(params));

/**
 * Without criteria there are no products to ask for, so the departments are loaded instead.
 */
const queries = (request: PageRequest) =>
  hasCriteria(request)
    ? [pageQuery(PRODUCTS_LIST_QUERY, firstPage(request.store.id, paramsOf(request.params)))]
    : [pageQuery(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, { storeId: request.store.id })];

/**
 * At most five names, to keep the description short. It is undefined if the cache holds no
 * products.
 */
const namesOf = (request: PageRequest) =>
  foundProducts(request)
    ?.products?.slice(0, 5)
    .map((product) => product?.name)
    .join(', ');

/** Shows what a typed text finds. */
export const resultsPage = livePage({
  name: 'search',
  queries,
  // A search for "arroz" in the store "Loja" gets the title "arroz - Loja". Without a text, the
  // store's name stands alone.
  about: (request) => ({
    title: [request.params.q, request.store.name].filter(Boolean).join(' - '),
    description: namesOf(request),
  }),
});

/** Shows the products of a department, a subdepartment or a hand-picked list. */
export const departmentPage = livePage({
  name: 'search',
  params: paramsOfDepartment,
  queries,
  async about(request) {
    // Returns no title or description for an unknown list.
    if (!(await isKnownList(request))) return;
    const { departmentId, subdepartmentId, listName } = request.params;
    const variables = { storeId: request.store.id };
    const held = request.client.readQuery({ query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, variables });
    const department = held?.store?.departments?.find(({ id }) => id === departmentId);
    const subdepartment = department?.children?.find(({ id }) => id === subdepartmentId);
    // The narrowest name wins: the subdepartment's, then the department's, then the list's.
    const name = (subdepartment ?? department)?.name ?? listName;
    return {
      title: [name, request.store.name].filter(Boolean).join(' - '),
      description: [name, namesOf(request)].filter(Boolean).join(': '),
    };
  },
});
