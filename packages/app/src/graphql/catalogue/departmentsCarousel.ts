/*
 * Lists a store's departments with menu and avatar images, one level deep; children come from
 * DEPARTMENTS_WITH_SUBDEPARTMENTS_QUERY. The two hooks and the runner share one document.
 */
import { graphql, lazyQueryHook, queryHook, queryRunner } from '../graphql';

export const DEPARTMENTS_CAROUSEL_QUERY = graphql(`
  query DepartmentsCarousel($storeId: String!) {
    store(id: $storeId) {
      id
      departments {
        id
        name
        slug
        menuImage
        avatarImage
      }
    }
  }
`);

export const useDepartmentsCarouselQuery = queryHook(DEPARTMENTS_CAROUSEL_QUERY);
export const useDepartmentsCarouselLazyQuery = lazyQueryHook(DEPARTMENTS_CAROUSEL_QUERY);
export const ssrDepartmentsCarouselQuery = queryRunner(DEPARTMENTS_CAROUSEL_QUERY);
