/** The longest title that a header shows whole. */
export const MAX_TITLE_LENGTH = 18;

export const shortenTitle = (title: string) =>
  title.length < MAX_TITLE_LENGTH ? title : `${title.slice(0, MAX_TITLE_LENGTH)}...`;
