import type { ApolloClient } from '@apollo/client';
import { pageDepartment } from '~/contexts/actionLink/actionTarget';
import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { PRODUCTS_LIST_QUERY } from '~/graphql/catalogue/productsList';
import { asksForSomething, firstPage, paramsOf } from '~/screens/Ecommerce/Search/searchParams';
import { livePage, question, type Asked } from './storePage';

const departmentsOf = async (client: ApolloClient, storeId: string) => {
  const { data } = await client.query({
    query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY,
    variables: { storeId },
  });
  return data?.store?.departments ?? [];
};

/** A department or a part of one by its name in the address; any other name is that of a page of chosen products. */
async function paramsOfDepartment({ client, store, params }: Asked) {
  const { department: slug, ...filters } = params;
  for (const department of await departmentsOf(client, store.id)) {
    if (department.slug === slug) return { ...filters, departmentId: department.id };
    const part = department.children?.find((one) => one.slug === slug);
    if (part) return { ...filters, departmentId: department.id, subdepartmentId: part.id };
  }
  return { ...filters, departmentId: pageDepartment, slugPage: slug };
}

const found = ({ client, store, params }: Asked) =>
  client.readQuery({ query: PRODUCTS_LIST_QUERY, variables: firstPage(store.id, paramsOf(params)) })
    ?.ecommerceProducts;

const isAsked = ({ params }: Asked) => asksForSomething(paramsOf(params));

const questions = (asked: Asked) =>
  isAsked(asked)
    ? [question(PRODUCTS_LIST_QUERY, firstPage(asked.store.id, paramsOf(asked.params)))]
    : [question(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, { storeId: asked.store.id })];

const namesOf = (asked: Asked) =>
  found(asked)
    ?.products?.slice(0, 5)
    .map((product) => product?.name)
    .join(', ');

/** The results of a word. */
export const wordPage = livePage({
  name: 'search',
  questions,
  about: (asked) => ({
    title: [asked.params.q, asked.store.name].filter(Boolean).join(' - '),
    description: namesOf(asked),
  }),
});

/** What a department holds, under its own name. */
export const departmentPage = livePage({
  name: 'search',
  params: paramsOfDepartment,
  questions,
  about(asked) {
    const { departmentId, subdepartmentId, slugPage } = asked.params;
    // nobody chose products for that name
    if (slugPage && found(asked)?.records === 0) return;
    const variables = { storeId: asked.store.id };
    const held = asked.client.readQuery({ query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, variables });
    const department = held?.store?.departments?.find(({ id }) => id === departmentId);
    const part = department?.children?.find(({ id }) => id === subdepartmentId);
    const name = (part ?? department)?.name;
    return {
      title: [name, asked.store.name].filter(Boolean).join(' - '),
      description: [name, namesOf(asked)].filter(Boolean).join(': '),
    };
  },
});
