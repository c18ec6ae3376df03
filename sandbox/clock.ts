const realNow = Date.now;

// Applies to the whole process, so that tokens, cards and grants age together.
let offset = 0;
Date.now = () => realNow() + offset;

export const advanceClock = (milliseconds: number) => void (offset += milliseconds);

export const resetClock = () => void (offset = 0);
