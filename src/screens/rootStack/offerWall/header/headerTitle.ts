/** Titles of this length or more are cut here and get an ellipsis. */
export const MAX_TITLE_LENGTH = 18;

export const shortenTitle = (title: string) =>
  title.length < MAX_TITLE_LENGTH ? title : `${title.slice(0, MAX_TITLE_LENGTH)}...`;
