export { App, ready } from '@/App';
/** The browser's alone. */
export const Gallery = () => null;
