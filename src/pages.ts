// One file after the entry: whatever two files shared would be fetched before either of them.
export { App, ready } from '@/App';
export { Gallery } from '../gallery/Gallery';
