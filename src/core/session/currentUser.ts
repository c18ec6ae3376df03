import { graphql, type ResultOf } from '@/graphql/graphql';

/** The signed-in user's identity, employers, address, saved bank cards and bank details. */
export const CURRENT_USER = graphql(`
  query getCurrentUser {
    authenticatedUser {
      id
      login
      firstName
      lastName
      birthDate
      locale
      mail
      phoneNumber
      foodIsUserWalletExists
      sharingConfig {
        sharingEnabled
      }
      allOrganizationSpecificData {
        organization {
          id
          name
        }
      }
      shippingAddress {
        label
        addressLine1
        addressLine2
        city
        id
        recipient
        zipCode
        countryIsoCode
      }
      bankingCards {
        id
        brand
        bin
        expirationMonth
        expirationYear
        last4
      }
      bankDetails {
        ... on GestionError {
          errorCodes
        }
        ... on PacBankDetails {
          bic
          holder
          iban
          userId
        }
      }
      kalumsitesInfo {
        beneficiaryUrl
        organization {
          id
          name
        }
      }
    }
  }
`);

export type CurrentUser = NonNullable<ResultOf<typeof CURRENT_USER>['authenticatedUser']>;
