/** What a carousel tells of its pages, so that they can be turned without a finger. */
export interface Turning {
  turn: (by: 1 | -1) => void;
  /** "2 of 4". */
  place: string;
  /** Something in the pages can be pressed. */
  hasControls: boolean;
  isPlaying: boolean;
}
