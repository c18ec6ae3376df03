export { CircularGauge, type CircularGaugeProps } from './CircularGauge';
export { LoadingPurchase, type LoadingPurchaseProps } from './LoadingPurchase';
export { ProgressBar, type ProgressBarProps } from './ProgressBar';
