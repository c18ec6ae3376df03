import { AnimatedGauge as KitGauge } from '@tivra-uikit';

interface AnimatedGaugeProps {
  /** The value at which the gauge is full. If it is 0, the gauge stays empty. */
  progressValue?: number;
  totalValue?: number;
}

/** Shows how much of `progressValue` is left. In the kit's gauge, the two props are swapped. */
export const AnimatedGauge = ({ progressValue = 0, totalValue = 0 }: AnimatedGaugeProps) => (
  <KitGauge progressValue={progressValue === 0 ? 0 : totalValue} totalValue={progressValue} />
);
