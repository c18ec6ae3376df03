export { useFooter, useFooterHeight } from './useFooter';
