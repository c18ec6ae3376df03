import type { Control, FieldValues } from 'react-hook-form';

/**
 * A form as a group of fields sees it, which knows its own values only. The compiler cannot tell
 * that a form with more values will do.
 */
export function partOf<Part extends FieldValues, Whole extends Part>(
  control: Control<Whole>,
): Control<Part>;
export function partOf(control: unknown): unknown {
  return control;
}
