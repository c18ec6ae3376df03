export { CardScanScreen, type CardScanScreenProps } from './CardScanScreen';
export {
  findExpiryDate,
  getExpiryMonthAndYear,
  getLastFourDigitsOfCardNumber,
} from './recognisers';
