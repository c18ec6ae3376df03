/** 12.5 for 0.125; what a fraction loses in binary does not show. */
export const toExactPercent = (ratio: number) => Number((ratio * 100).toPrecision(12));

/** 0.145 is a little less in binary, and would lose its half. */
export const toPercent = (ratio: number) => Math.round(toExactPercent(ratio));
