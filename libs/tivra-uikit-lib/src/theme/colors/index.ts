export { colors } from './colors';
export {
  convertColors,
  convertComponentsBoxShadowColors,
  convertComponentsColors,
} from './convertColors';
export { getPaletteColors } from './getPaletteColors';
