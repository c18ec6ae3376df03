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
  /** Frames worth standing still on, for people who want no motion. */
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

/** A document, or how to load it when it is first played. */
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
  /** Starts as soon as the animation is laid out; turning it on later starts it then. */
  autoPlay?: boolean;
  loop?: boolean;
  /** 1 is the animation's own pace, 0 holds the current frame. */
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  colorFilters?: readonly ColorFilter[];
  /** The last frame was reached; a loop has none, and neither has an animation that was taken away. */
  onEnd?: () => void;
  ref?: Ref<AnimationHandle>;
}
