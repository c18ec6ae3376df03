export interface LiveRegionProps {
  words: string;
  /** Announces the initial text as well, not only changes. */
  announceOnMount: boolean;
}
