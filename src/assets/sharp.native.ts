export const sharp = <Source>(source: Source) => source;
