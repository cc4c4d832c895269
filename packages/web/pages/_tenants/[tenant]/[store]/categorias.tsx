/*
 * Serves a store's list of departments as a stored page, whose description is made from the
 * department names in the query's result.
 */
import { textOf } from '~/components/kit/Text/Text';
import { DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY } from '~/graphql/catalogue/departmentsWithSubdepartments';
import { DepartmentsPage } from '../../../../src/pages/DepartmentsPage';
import { pageQuery, storedPage } from '../../../../src/server/storePage';

export default DepartmentsPage;

/**
 * No store is rendered at build time; the first visit to each waits for its page.
 */
export const getStaticPaths = () => ({ paths: [], fallback: 'blocking' });

export const getStaticProps = storedPage({
  name: 'department',
  queries: ({ store }) => [pageQuery(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, { storeId: store.id })],
  about({ client, store }) {
    // These must equal the variables in `queries`, or the cache finds nothing.
    const variables = { storeId: store.id };
    const held = client.readQuery({ query: DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY, variables });
    return {
      title: `${textOf('screen.department.title')} - ${store.name}`,
      description: held?.store?.departments?.map(({ name }) => name).join(', '),
    };
  },
});
