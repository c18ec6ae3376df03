export { useCurrentConnectivity } from './useCurrentConnectivity';
