export interface SpokenProps {
  words: string;
  /** Announces the initial text as well, not only changes. */
  isNews: boolean;
}
