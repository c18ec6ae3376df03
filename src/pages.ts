// A single chunk after the entry: with two, their shared code would have to be fetched first.
export { App, ready } from '@/App';
export { Gallery } from '../gallery/Gallery';
