/** 0.145 is a little less in binary, and would lose its half. */
export const toPercent = (ratio: number) => Math.round(Number((ratio * 100).toPrecision(12)));
