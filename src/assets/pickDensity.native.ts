export const pickDensity = <Source>(source: Source) => source;
