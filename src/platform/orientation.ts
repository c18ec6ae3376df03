/** A browser window keeps the shape that its user gives it. */
export const lockPortrait = async (): Promise<void> => undefined;
