export { useFoot, useFootHeight } from './useFoot';
