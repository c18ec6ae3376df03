export * from './documents';
export * from './offerWallHandlerInfos';
export { GET_SHOP_DETAIL, type ShopDetail } from './shopDetail';
export { getSafePriority, isPhysicalShop, sortShops } from './shopOrder';
export { toPercent } from './toPercent';
