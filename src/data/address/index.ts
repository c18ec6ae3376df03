export { GET_COUNTRY_CODES } from './countryCodes';
export { saveShippingAddress, type ShippingAddress } from './saveShippingAddress';
