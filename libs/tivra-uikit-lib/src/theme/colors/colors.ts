import { palette } from '../palette';
import { comp, sem } from '../tokens';
import {
  convertColors,
  convertComponentsBoxShadowColors,
  convertComponentsColors,
} from './convertColors';

/** Every colour name of the newer half; a palette name wins over a generated one. */
export const colors = {
  ...convertColors(sem.color),
  ...convertComponentsColors(comp.color),
  ...convertComponentsBoxShadowColors(comp['box-shadow']),
  ...palette,
};
