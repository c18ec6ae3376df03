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

type TicketId = Pick<Ticket, 'index' | 'labelId'>;

export const getTicketKey = ({ index, labelId }: TicketId) => `${labelId}-${index}`;

/** Replaces the ticket's holder in place, or appends a new one. */
export function saveHolder(
  holders: readonly NominativeFormsInputsProps[],
  { index, labelId }: TicketId,
  inputCardOwner: CardOwner,
): NominativeFormsInputsProps[] {
  const entry = { index, labelId, inputCardOwner };
  const exists = holders.some((holder) => getTicketKey(holder) === getTicketKey(entry));
  return exists
    ? holders.map((holder) => (getTicketKey(holder) === getTicketKey(entry) ? entry : holder))
    : [...holders, entry];
}
