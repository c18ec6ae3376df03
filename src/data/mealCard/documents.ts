import { graphql, type ResultOf } from '@/graphql/graphql';

/** A meal card without its number. */
export const MEAL_CARD = graphql(`
  fragment MealCard on FoodCustomerCard {
    id
    contactlessPayment
    expirationDate
    hashedCode
    status
  }
`);

export const FOOD_CUSTOMER_CARDS = graphql(
  `
    query foodCustomerCards($beneficiaryId: ID!) {
      foodCustomerCards(beneficiaryId: $beneficiaryId) {
        items {
          cardNumber
          ...MealCard
        }
      }
    }
  `,
  [MEAL_CARD],
);

export const FOOD_BALANCE = graphql(`
  query foodBalance($beneficiaryId: ID!) {
    foodBalance(beneficiaryId: $beneficiaryId) {
      isNonWorkingDay
      isRestrictedOnNonWorkingDays
      shareDailyBalanceValue {
        currency
        value
      }
      totalDailyBalanceValue {
        currency
        value
      }
      totalBalanceValue {
        currency
        value
      }
    }
  }
`);

export const FOOD_TRANSACTIONS = graphql(`
  query getTransactions($queryInput: FoodTransactionsQueryInput!) {
    foodTransactions(queryInput: $queryInput) {
      pageIndex
      pageSize
      totalPages
      totalItems
      items {
        id
        status
        topupAmount
        total
        type
        date
        label
        hashedCode
        amount
        errorStatus
        details
      }
    }
  }
`);

export const UPDATE_CUSTOMER_CARD = graphql(
  `
    mutation Mutation($queryInput: UpdateCustomerCardQueryInput!) {
      updateCustomerCard(queryInput: $queryInput) {
        cardNumber
        ...MealCard
      }
    }
  `,
  [MEAL_CARD],
);

export const UNLOCK_FOOD_CARD = graphql(
  `
    mutation UnblockPin($queryInput: UnblockPinQueryInput!) {
      unblockPin(queryInput: $queryInput) {
        ...MealCard
      }
    }
  `,
  [MEAL_CARD],
);

export const BLOCK_CUSTOMER_CARD = graphql(
  `
    mutation BlockCustomerCard($queryInput: BlockCustomerCardQueryInput!) {
      blockCustomerCard(queryInput: $queryInput) {
        cardNumber
        ...MealCard
      }
    }
  `,
  [MEAL_CARD],
);

export const GET_INFORMATIONS_TOP_UP = graphql(`
  query informationsTopUp($beneficiaryId: ID!) {
    informationsTopUp(beneficiaryId: $beneficiaryId) {
      tokenizedCards {
        token
        lastDigitCard
        expirationDate
        label
        userUuid
      }
      topupStatusEnum {
        status
      }
      unpaidAmount {
        value
        currency
      }
    }
  }
`);

export type TopUpInformations = NonNullable<
  ResultOf<typeof GET_INFORMATIONS_TOP_UP>['informationsTopUp']
>;

type Cards = NonNullable<ResultOf<typeof FOOD_CUSTOMER_CARDS>['foodCustomerCards']>;
export type MealCard = Cards['items'][number];

type Transactions = NonNullable<ResultOf<typeof FOOD_TRANSACTIONS>['foodTransactions']>;
export type MealCardTransaction = Transactions['items'][number];

export type FoodBalance = ResultOf<typeof FOOD_BALANCE>['foodBalance'];
