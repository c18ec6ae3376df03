import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Assets } from '@/assets';
import type { Endowment } from '@/data/wallets';
import { getRowKeys } from '@/shared/getRowKeys';
import { WalletCard } from '@tivra-uikit';

/** Entrance animation of a tab's main content. */
export const fadeIn = FadeIn.delay(200);

type WalletCardsProps = {
  endowments: readonly Endowment[];
  isDisabled?: (endowment: Endowment) => boolean;
  renderContent: (endowment: Endowment) => ReactNode;
  testID: string;
};

/** One card per wallet, which opens its shops. */
export function WalletCards({ endowments, isDisabled, renderContent, testID }: WalletCardsProps) {
  const navigation = useNavigation();
  const keys = getRowKeys(endowments, ({ id }) => id);
  return (
    <Animated.View entering={fadeIn} testID={testID} style={{ gap: 16 }}>
      {endowments.map((endowment, index) => (
        <WalletCard
          key={keys[index]}
          svg={Assets.getWalletIllustrationV2(
            endowment.wallet.type,
            countOlder(endowment, endowments) % 2 === 1,
          )}
          isDisabled={isDisabled?.(endowment)}
          onPress={() =>
            navigation.navigate('EndowmentStack', {
              screen: endowment.wallet.type === 'PARTNERSHIP' ? 'Partnership' : 'OfferWall',
              params: { id: String(endowment.wallet.id) },
            })
          }
        >
          {renderContent(endowment)}
        </WalletCard>
      ))}
    </Animated.View>
  );
}

/** Wallets of one type get alternating pictures. Counted by id, so sorting doesn't change them. */
const countOlder = ({ wallet }: Endowment, endowments: readonly Endowment[]) =>
  endowments.filter((other) => other.wallet.type === wallet.type && other.wallet.id < wallet.id)
    .length;
