export interface LiveRegionProps {
  text: string;
  /** Announces the initial text as well, not only changes. */
  announceOnMount: boolean;
}
