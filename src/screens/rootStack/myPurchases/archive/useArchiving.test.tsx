import { act, waitFor } from '@testing-library/react-native';

import { makePurchasedCard } from '@/data/purchasedCards/fixtures';
import { renderScreenHook } from '@/shared/testing';

import { useArchiving } from './useArchiving';

test('archives a card while another is still pending', async () => {
  let respond = () => {};
  const response = new Promise<void>((resolve) => (respond = resolve));
  const { result, sent } = await renderScreenHook(
    () => useArchiving({ consumed: false, origin: 'Slide' }),
    {
      responses: {
        UserId: { authenticatedUser: { id: 'lea' } },
        purchasedCards: { authenticatedUser: { id: 'lea', purchasedCards: null } },
        switchConsumedCard: () => response.then(() => ({ switchConsumed: null })),
      },
    },
  );
  const archive = (id: string) =>
    act(async () => void result.current.switchCard(makePurchasedCard({ id })));

  await archive('1');
  await archive('2');
  await act(async () => respond());
  await waitFor(() =>
    expect(sent('switchConsumedCard').map(({ cardId }) => cardId)).toEqual([1, 2]),
  );
});
