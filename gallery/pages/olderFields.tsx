/*
 * Stacks the demos from ../olderFields on one page; TextFields and Toggles here are different
 * components from their namesakes in ../newerFields.
 */
import { SelectFields, Toggles } from '../olderFields/Choices';
import { Sheets } from '../olderFields/Sheets';
import { Snackbars } from '../olderFields/Snackbars';
import { TabPages } from '../olderFields/TabPages';
import { TextFields } from '../olderFields/TextFields';

export function OlderFieldsPage() {
  return (
    <>
      <Snackbars />
      <Sheets />
      <TabPages />
      <TextFields />
      <SelectFields />
      <Toggles />
    </>
  );
}
