export { BaseControl as BaseRadio } from '../BaseControl';
