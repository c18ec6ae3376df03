/*
 * Stacks the demos from ../newerFields on one page. They get no props, and some names, such as
 * TextFields and Toggles, also exist in ../olderFields, so the import path decides which is shown.
 */
import { Checkboxes, Radios, Toggles } from '../newerFields/Choices';
import { FileUploaders } from '../newerFields/FileUploaders';
import { SelectCards } from '../newerFields/SelectCards';
import { Selects } from '../newerFields/Selects';
import { DateFields, NumberFields, TextAreas, TextFields } from '../newerFields/TextFields';

export function NewerFieldsPage() {
  return (
    <>
      <TextFields />
      <NumberFields />
      <DateFields />
      <TextAreas />
      <Selects />
      <Checkboxes />
      <Radios />
      <Toggles />
      <SelectCards />
      <FileUploaders />
    </>
  );
}
