export { AnimatedGauge, type AnimatedGaugeProps } from './AnimatedGauge';
