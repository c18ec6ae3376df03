import type { SelectInputItem } from './SelectInputItem';

/** What `setSelectedIndex` receives when an item is pressed; a unique field cannot be emptied. */
export function selectionAfterPress(selection: number[], index: number, isMultiple: boolean) {
  if (!isMultiple) return [index];
  return selection.includes(index)
    ? selection.filter((selected) => selected !== index)
    : [...selection, index];
}

/** As many chosen items as fit the box, in the order of choice, and how many others there are. */
export function summariseSelection(
  selection: number[],
  items: SelectInputItem[],
  withIcon: boolean,
) {
  const shown = selection.slice(0, withIcon ? 2 : 3).map((index, position) => ({
    index,
    item: items[index],
    hasComma: position < 2 && position < selection.length - 1,
  }));
  return { shown, others: selection.length - shown.length };
}

/** The same words as in the box, for its name. */
export function describeSelection(
  selection: number[],
  items: SelectInputItem[],
  withIcon: boolean,
) {
  const { shown, others } = summariseSelection(selection, items, withIcon);
  const labels = shown.map(({ item, hasComma }) => `${item?.label ?? ''}${hasComma ? ',' : ''}`);
  return [...labels, others > 0 ? `+${others}` : ''].join(' ').trim();
}
