/** How full a gauge is. An amount over nothing fills it: so a day without an allowance is drawn. */
export function gaugePercentage(progress: number | string = 0, total: number | string = 0): number {
  const reached = Number(progress);
  if (!(reached > 0)) return 0;
  const percentage = (reached / Number(total)) * 100;
  return Number.isNaN(percentage) ? 0 : Math.min(Math.max(percentage, 0), 100);
}
