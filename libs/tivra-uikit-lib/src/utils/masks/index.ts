export { DATE_DDMMYYYY, DATE_MMYY } from './dateMasks';
export { deleteWithMask } from './deleteWithMask';
export { formatWithMask } from './formatWithMask';
export { cardNumberFormatter, onlyInteger, onlyNumber } from './formatterMasks';
export type { Mask, MaskFunction, MaskSlot } from './mask';
export { Patterns } from './patterns';
