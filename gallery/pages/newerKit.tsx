/*
 * Stacks the demos from ../newerKit in a fragment, without props or a wrapper, so the order of the
 * elements is the order on the page.
 */
import { Buttons } from '../newerKit/Buttons';
import { Cards } from '../newerKit/Cards';
import { Feedback } from '../newerKit/Feedback';
import { Navigation } from '../newerKit/Navigation';
import { Notices } from '../newerKit/Notices';
import { Rows } from '../newerKit/Rows';
import { SwipeableRows } from '../newerKit/SwipeableRows';

export function NewerKitPage() {
  return (
    <>
      <Buttons />
      <Cards />
      <Rows />
      <SwipeableRows />
      <Notices />
      <Navigation />
      <Feedback />
    </>
  );
}
