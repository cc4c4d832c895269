/*
 * Lists a store's departments with one level of children and derives the department type from the
 * query, so the type follows the selection.
 */
import type { ResultOf } from 'gql.tada';
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';

export const DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY = graphql(`
  query DepartmentsWithSubdepartments($storeId: String!) {
    store(id: $storeId) {
      id
      departments {
        id
        name
        slug
        avatarImage
        children {
          id
          name
          slug
        }
      }
    }
  }
`);

export const useDepartmentsWithSubdepartmentsQuery = queryHook(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY);
export const useDepartmentsWithSubdepartmentsLazyQuery = lazyQueryHook(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY);
export const ssrDepartmentsWithSubdepartmentsQuery = queryRunner(DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY);

/**
 * NonNullable drops the missing-store case, so code must rule out null before using the type.
 */
type StoreOfDepartments = NonNullable<ResultOf<typeof DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY>['store']>;
/**
 * Indexing with number takes the element type of the departments array.
 */
export type StoreDepartment = NonNullable<StoreOfDepartments['departments']>[number];
