export { AuthenticationCard, type AuthenticationCardProps } from './AuthenticationCard';
export { BaseCard, type BaseCardProps } from './BaseCard';
export { CopyCard, type CopyCardProps } from './CopyCard';
