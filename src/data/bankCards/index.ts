export { getCardBranding, getCardBrandingWithScheme, type SchemeItem } from './branding';
export { findBrand, isCardNumber, readExpiry, type Expiry } from './cardNumber';
export { CardBrandEnum, getSchemesData, type SchemesData } from './schemes';
export { useCreditCard } from './useCreditCard';
