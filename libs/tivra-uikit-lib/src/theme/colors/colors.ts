import { palette } from '../palette';
import { comp, sem } from '../tokens';
import {
  convertColors,
  convertComponentsBoxShadowColors,
  convertComponentsColors,
} from './convertColors';

/** All colours of the newer theme; palette names take precedence over generated ones. */
export const colors = {
  ...convertColors(sem.color),
  ...convertComponentsColors(comp.color),
  ...convertComponentsBoxShadowColors(comp['box-shadow']),
  ...palette,
};
