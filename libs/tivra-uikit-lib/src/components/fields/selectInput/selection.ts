import type { SelectInputItem } from './SelectInputItem';

/** The new selection after an item is pressed. A single select can't be cleared. */
export function selectionAfterPress(selection: number[], index: number, isMultiple: boolean) {
  if (!isMultiple) return [index];
  return selection.includes(index)
    ? selection.filter((selected) => selected !== index)
    : [...selection, index];
}

/** The selected items that fit the field, and the number of those that don't. */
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
  return { shown, hiddenCount: selection.length - shown.length };
}

/** The field's text, for its accessibility label. */
export function describeSelection(
  selection: number[],
  items: SelectInputItem[],
  withIcon: boolean,
) {
  const { shown, hiddenCount } = summariseSelection(selection, items, withIcon);
  const labels = shown.map(({ item, hasComma }) => `${item?.label ?? ''}${hasComma ? ',' : ''}`);
  return [...labels, hiddenCount > 0 ? `+${hiddenCount}` : ''].join(' ').trim();
}
