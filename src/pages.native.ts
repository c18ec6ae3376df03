export { App, ready } from '@/App';
/** Only in browsers. */
export const Gallery = () => null;
