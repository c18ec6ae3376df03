export { saveShippingAddress, type ShippingAddress } from './saveShippingAddress';
