import { findLabel } from '../../utils/findLabel';

const rowRoles = ['radio', 'checkbox', 'menuitem'].map((role) => `[role="${role}"]`).join();

let typed = '';
let typedAt = 0;

const findRows = (panel: HTMLElement) => [...panel.querySelectorAll<HTMLElement>(rowRoles)];

/** The row that gets the initial focus: the selected one, or the first. */
export const findFirstRow = (panel: HTMLElement) => pickFirst(findRows(panel));

const pickFirst = (rows: HTMLElement[]) =>
  rows.find((row) => row.ariaChecked === 'true') ?? rows[0];

/** Moves the focus in a panel's menu or list, by arrow keys or by typing a row's first letters. */
export function moveInList(panel: HTMLElement, event: KeyboardEvent) {
  const rows = findRows(panel);
  const row = findNextRow(panel, rows, event);
  const isAtEnd = !row && event.key.startsWith('Arrow') && rows.some(isFocused);
  if (row || isAtEnd) event.preventDefault();
  row?.focus();
}

const isFocused = (row: HTMLElement) => row === document.activeElement;

function findNextRow(panel: HTMLElement, rows: HTMLElement[], event: KeyboardEvent) {
  const { activeElement } = document;
  const search = panel.querySelector<HTMLElement>('[role="searchbox"]');
  const isSearching = search !== null && activeElement === search;
  if (!isSearching && activeElement?.matches('input, textarea, select')) return undefined;

  const index = rows.findIndex(isFocused);
  if (event.key === 'ArrowUp') return rows[index - 1];
  if (event.key === 'ArrowDown') {
    if (index >= 0) return rows[index + 1];
    if (isSearching) return rows.find((row) => isBelow(row, search));
    return pickFirst(rows);
  }

  const isLetter = event.key.length === 1 && event.key !== ' ';
  if (!isLetter || isSearching || event.ctrlKey || event.metaKey || event.altKey) return undefined;
  if (search) {
    // The browser then types the letter into the search field.
    search.focus();
    return undefined;
  }
  typed = event.timeStamp - typedAt < 700 ? typed + event.key : event.key;
  typedAt = event.timeStamp;
  return rows[
    findLabel(
      rows.map((row) => row.innerText),
      typed,
    )
  ];
}

const isBelow = (row: HTMLElement, field: HTMLElement) =>
  row.getBoundingClientRect().top >= field.getBoundingClientRect().bottom;
