const clock = Date.now;

/** Lets time pass at once, for all that runs here: tokens, cards and grants grow old together. */
let passed = 0;
Date.now = () => clock() + passed;

export const letTimePass = (milliseconds: number) => void (passed += milliseconds);

export const resetClock = () => void (passed = 0);
