export { Tag, type TagProps, TagSize, type TagVariant } from './Tag';
