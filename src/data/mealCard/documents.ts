import { graphql } from '@/graphql/graphql';

export const FOOD_CUSTOMER_CARDS = graphql(`
  query foodCustomerCards($beneficiaryId: ID!) {
    foodCustomerCards(beneficiaryId: $beneficiaryId) {
      items {
        cardNumber
        contactlessPayment
        expirationDate
        hashedCode
        id
        status
      }
    }
  }
`);
