/** Browser windows can't be locked to an orientation. */
export const lockPortrait = async (): Promise<void> => undefined;
