const clock = Date.now;

/** Advances the clock of the whole process, so tokens, cards and grants age together. */
let passed = 0;
Date.now = () => clock() + passed;

export const advanceClock = (milliseconds: number) => void (passed += milliseconds);

export const resetClock = () => void (passed = 0);
