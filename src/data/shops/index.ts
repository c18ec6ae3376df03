export * from './documents';
export * from './offerWallHandlerInfos';
export { GET_SHOP_DETAIL, type ShopDetail } from './shopDetail';
export { shopFilterNames, shopFilters, type ShopFilterName } from './shopFilters';
export { getSafePriority, isPhysicalShop, sortShops } from './shopOrder';
export { toExactPercent, toPercent } from './toPercent';
export { GET_FRANCE_BILLET_SSO_LINK } from './ticketOffice';
