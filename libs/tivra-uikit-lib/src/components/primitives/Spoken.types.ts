export interface SpokenProps {
  words: string;
  /** They are heard as they come; otherwise only what changes is. */
  isNews: boolean;
}
