export { BaseCard, type BaseCardProps } from './BaseCard';
export { Card, type CardProps } from './Card';
