export interface LiveRegionProps {
  words: string;
  /** Announces the initial text as well, not only changes. */
  isNews: boolean;
}
