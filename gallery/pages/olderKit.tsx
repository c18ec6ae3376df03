/*
 * Stacks the demos from ../olderKit on one page; Buttons, Cards and Rows have namesakes in
 * ../newerKit, so mind the path.
 */
import { Buttons } from '../olderKit/Buttons';
import { Cards } from '../olderKit/Cards';
import { Icons } from '../olderKit/Icons';
import { Pictures } from '../olderKit/Pictures';
import { Primitives } from '../olderKit/Primitives';
import { Rows } from '../olderKit/Rows';

export function OlderKitPage() {
  return (
    <>
      <Primitives />
      <Buttons />
      <Icons />
      <Cards />
      <Rows />
      <Pictures />
    </>
  );
}
