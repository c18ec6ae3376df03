export { refreshAmounts } from './refreshAmounts';
export { GET_AUTHENTICATED_USER_SAVED_AMOUNT } from './savedAmount';
