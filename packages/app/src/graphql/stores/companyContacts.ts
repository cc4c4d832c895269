/*
 * Reads the company's email, phone and WhatsApp contacts; two hooks share the document.
 */
import { graphql, lazyQueryHook, queryHook } from '../graphql';

export const COMPANY_CONTACTS_QUERY = graphql(`
  query CompanyContacts {
    company {
      contactEmail
      phone
      whatsapp
    }
  }
`);

export const useCompanyContactsQuery = queryHook(COMPANY_CONTACTS_QUERY);
export const useCompanyContactsLazyQuery = lazyQueryHook(COMPANY_CONTACTS_QUERY);
