import { AnimatedGauge as KitGauge } from '@tivra-uikit';

export interface AnimatedGaugeProps {
  /** What makes it full: nothing never does. */
  progressValue?: number;
  totalValue?: number;
}

/** Shows how much of `progressValue` is left: it counts the other way round than the kit's gauge. */
export const AnimatedGauge = ({ progressValue = 0, totalValue = 0 }: AnimatedGaugeProps) => (
  <KitGauge progressValue={progressValue === 0 ? 0 : totalValue} totalValue={progressValue} />
);
