export type BirdState = { y: number; x: number; width: number; height: number };

/** The state of the small game behind the developer menu, which creates its record itself. */
export type TivraBirdStates = {
  state: string;
  score: number;
  birdState: BirdState;
  level: number;
};
