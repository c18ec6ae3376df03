/** A pattern that one character must satisfy, or a text that is written as it stands. */
export type MaskSlot = RegExp | string;

export type Mask = readonly MaskSlot[];

/** Builds the mask for the text at hand, so that a slot may depend on what was typed before it. */
export type MaskFunction = (text?: string) => Mask;
