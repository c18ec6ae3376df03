export { Badge, type BadgeProps, BadgeSize } from './Badge';
