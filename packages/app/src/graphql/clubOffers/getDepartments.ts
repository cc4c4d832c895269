/*
 * Lists club departments with their categories nested one level down; all four filters are
 * optional, so the query can run without variables.
 */
import { graphql, queryHook } from '../graphql';

export const GET_DEPARTMENTS_QUERY = graphql(`
  query GetDepartments($types: [SalesType], $filters: [SalesFilter], $personalized: Boolean, $unit: String) {
    clubDepartments(types: $types, filters: $filters, personalized: $personalized, unit: $unit) {
      id
      name
      categories {
        id
        name
      }
    }
  }
`);

export const useGetDepartmentsQuery = queryHook(GET_DEPARTMENTS_QUERY);
