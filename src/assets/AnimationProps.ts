import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

/** An animation in the Lottie format. */
export interface AnimationDocument {
  v: string;
  /** Frames per second. */
  fr: number;
  /** First frame. */
  ip: number;
  /** Last frame. */
  op: number;
  w: number;
  h: number;
  layers: AnimationLayer[];
  assets: { id: string }[];
  /** Markers whose name (`cm`) starts with "still" are the frames to show with reduced motion. */
  markers?: { cm: string; tm: number; dr: number }[];
}

export interface AnimationLayer {
  nm?: string;
  /** First and last frame in which the layer shows. */
  ip: number;
  op: number;
  /** The asset that the layer shows. */
  refId?: string;
  [part: string]: unknown;
}

/** A document, or a function that loads it on first use. */
export type AnimationSource = AnimationDocument | (() => Promise<AnimationDocument>);

export interface ColorFilter {
  /** Name of the layer to paint. */
  layer: string;
  color: string;
}

export interface AnimationHandle {
  /** Plays from the first frame. */
  play: () => void;
}

export interface AnimationProps extends Omit<ViewProps, 'children'> {
  source: AnimationSource;
  /** Plays on mount, or as soon as it is switched on. */
  autoPlay?: boolean;
  loop?: boolean;
  /** Playback rate; 0 holds the current frame. */
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  colorFilters?: readonly ColorFilter[];
  /** Called on the last frame: never for a loop, nor when unmounted before the end. */
  onEnd?: () => void;
  ref?: Ref<AnimationHandle>;
}
