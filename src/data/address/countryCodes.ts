import { graphql } from '@/graphql/graphql';

/** Dialling codes by ISO alpha-2 country code; the prefix includes its "+". */
export const GET_COUNTRY_CODES = graphql(`
  query getCountryCodes {
    countryCodes {
      iso
      prefix
    }
  }
`);
