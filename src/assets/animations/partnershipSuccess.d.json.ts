import type { AnimationDocument } from '../AnimationProps';

declare const animation: AnimationDocument;
export default animation;
