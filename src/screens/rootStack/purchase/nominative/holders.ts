import type { LabelStockSelected, NominativeFormsInputsProps } from '@/data/purchase';

export type CardOwner = NominativeFormsInputsProps['inputCardOwner'];

/** One ticket of the order, which bears its holder's name. */
export type Ticket = {
  labelStock: LabelStockSelected['labelStock'];
  labelId: string;
  index: number;
};

export const listTickets = (selection: readonly LabelStockSelected[] = []): Ticket[] =>
  selection.flatMap(({ labelStock, quantity }) =>
    Array.from({ length: Number(quantity) }, (_, index) => ({
      labelStock,
      labelId: String(labelStock.label.id),
      index,
    })),
  );

type Named = Pick<Ticket, 'index' | 'labelId'>;

export const keyOf = ({ index, labelId }: Named) => `${labelId}-${index}`;

/** Replaces the ticket's holder in place, or appends a new one. */
export function saveHolder(
  holders: readonly NominativeFormsInputsProps[],
  { index, labelId }: Named,
  inputCardOwner: CardOwner,
): NominativeFormsInputsProps[] {
  const entry = { index, labelId, inputCardOwner };
  const isKnown = holders.some((one) => keyOf(one) === keyOf(entry));
  return isKnown
    ? holders.map((one) => (keyOf(one) === keyOf(entry) ? entry : one))
    : [...holders, entry];
}
