export { Thumbnail, type ThumbnailProps } from './Thumbnail';
export { ThumbnailBadge, type ThumbnailBadgeProps } from './ThumbnailBadge';
export { ThumbnailButton, type ThumbnailButtonProps } from './ThumbnailButton';
export { ThumbnailTag, type ThumbnailTagProps } from './ThumbnailTag';
