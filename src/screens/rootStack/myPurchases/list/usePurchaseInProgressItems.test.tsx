import { fireEvent, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { Text } from 'react-native';

import { AsyncPurchaseContext } from '@/data/purchase';
import { makeOrder } from '@/data/purchase/fixtures';
import { renderScreen } from '@/shared/testing';

import { usePurchaseInProgressItems } from './usePurchaseInProgressItems';

const order = makeOrder();

type Tab = { isInProgress: boolean; cards: string[] };

function Rows({ cards }: Pick<Tab, 'cards'>) {
  const { placeholders, removePlaceholders } = usePurchaseInProgressItems(cards);
  return <Text onPress={removePlaceholders}>{`rows: ${placeholders.length}`}</Text>;
}

function Screen({ isInProgress, cards }: Tab) {
  const purchaseInProgressParams = isInProgress ? order : undefined;
  const idle = useContext(AsyncPurchaseContext);
  return (
    <AsyncPurchaseContext
      value={{ ...idle, purchasesInProgress: isInProgress, purchaseInProgressParams }}
    >
      <Rows cards={cards} />
    </AsyncPurchaseContext>
  );
}

test('keeps a purchase’s placeholder until its card arrives or it is removed', async () => {
  const before = ['old'];
  const after = ['new', 'old'];
  const { rerender } = await renderScreen(<Screen isInProgress cards={before} />, {
    responses: { GetShopDetail: {} },
  });
  await rerender(<Screen isInProgress={false} cards={before} />);
  screen.getByText('rows: 1');
  await rerender(<Screen isInProgress={false} cards={after} />);
  screen.getByText('rows: 0');

  await rerender(<Screen isInProgress cards={after} />);
  await rerender(<Screen isInProgress={false} cards={after} />);
  await fireEvent.press(screen.getByText('rows: 1'));
  screen.getByText('rows: 0');
});
