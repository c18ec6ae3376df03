import type { Control, FieldValues } from 'react-hook-form';

/**
 * Narrows a form's control to the values that a group of fields needs. TypeScript can't infer that
 * a form with more values is compatible.
 */
export function narrowControl<Part extends FieldValues, Whole extends Part>(
  control: Control<Whole>,
): Control<Part>;
export function narrowControl(control: unknown): unknown {
  return control;
}
