import { act, renderHook } from '@testing-library/react-native';

import { usePurchaseBadge } from './usePurchaseBadge';

test('resets the count of unseen purchases for the next user', async () => {
  const { result, rerender } = await renderHook(usePurchaseBadge, { initialProps: false });
  const buy = () => act(async () => result.current.countUnseenPurchase());
  await buy();
  await buy();
  expect(result.current).toMatchObject({ isBadgeShown: true, numberOfPurchaseNotViewed: '2' });

  await rerender(true);
  await rerender(false);
  expect(result.current.isBadgeShown).toBe(false);
  await buy();
  expect(result.current).toMatchObject({ isBadgeShown: true, numberOfPurchaseNotViewed: '1' });
});
