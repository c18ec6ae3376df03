export { CardBadge, type CardBadgeProps } from './CardBadge';
export { StateBadge, type BadgeState, type StateBadgeProps } from './StateBadge';
