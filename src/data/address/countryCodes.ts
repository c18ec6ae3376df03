import { graphql } from '@/graphql/graphql';

/** The countries of phone numbers: alpha-2 code, and dialling prefix with its "+". */
export const GET_COUNTRY_CODES = graphql(`
  query getCountryCodes {
    countryCodes {
      iso
      prefix
    }
  }
`);
