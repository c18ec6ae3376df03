/** From 0 to 100. If the total is 0, as on a day without an allowance, any amount fills it. */
export function gaugePercentage(progress: number | string = 0, total: number | string = 0): number {
  const value = Number(progress);
  if (!(value > 0)) return 0;
  const percentage = (value / Number(total)) * 100;
  return Number.isNaN(percentage) ? 0 : Math.min(Math.max(percentage, 0), 100);
}
