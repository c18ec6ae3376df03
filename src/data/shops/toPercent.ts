/** 12.5 for 0.125, without floating-point noise. */
export const toExactPercent = (ratio: number) => Number((ratio * 100).toPrecision(12));

/** 15 for 0.145: without `toExactPercent`, 14.499… would round down. */
export const toPercent = (ratio: number) => Math.round(toExactPercent(ratio));
