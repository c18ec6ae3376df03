export * from './documents';
export { getSafePriority, isPhysicalShop, sortShops } from './shopOrder';
