/** A pattern for one character, or literal text. */
export type MaskSlot = RegExp | string;

export type Mask = readonly MaskSlot[];

/** Builds the mask from the current text, so that a slot can depend on what precedes it. */
export type MaskFunction = (text?: string) => Mask;
