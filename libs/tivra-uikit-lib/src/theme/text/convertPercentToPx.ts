/** A percentage of the base, in pixels. */
export function convertPercentToPx(percent: string, base: number): number {
  try {
    return (Number(percent.replaceAll('%', '')) * base) / 100;
  } catch (cause) {
    throw new Error(`could not convert percent to px: ${String(cause)}`, { cause });
  }
}
