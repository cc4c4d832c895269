/*
 * Selects the payload of a link action according to its concrete type. __typename tells callers
 * which fields exist; for a type with no branch here, it is all they get.
 */
import { graphql } from '../graphql';

export const ACTION_FRAGMENT = graphql(`
  fragment ActionFragment on ActionLink {
    __typename
    ... on ActionViewDepartment {
      departmentId
      slug
      brandIds
      search
      sortBy
      minimumPrice
      maximumPrice
    }
    ... on ActionExternalLink {
      to
    }
    ... on ActionInternalPage {
      to
    }
    ... on ActionViewProduct {
      productId
      slug
    }
    ... on ActionSearch {
      brandIds
      search
      sortBy
      minimumPrice
      maximumPrice
    }
  }
`);
