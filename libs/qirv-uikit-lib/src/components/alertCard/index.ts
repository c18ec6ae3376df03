export { AlertCardContent, type AlertCardContentProps } from './AlertCardContent';
export {
  AlertCardContentWithIcon,
  type AlertCardContentWithIconProps,
} from './AlertCardContentWithIcon';
export { BaseAlertCard, type BaseAlertCardProps } from './BaseAlertCard';
