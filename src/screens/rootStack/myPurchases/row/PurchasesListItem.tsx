import { Pressable, StyleSheet } from 'react-native';

import type { PurchasedCard } from '@/data/purchasedCards';
import { useScreenSpacing, View } from '@qirv-uikit';

import { isGreyedOut, type CardState } from './cardState';
import { CardPicture } from './CardPicture';
import { PurchasesListItemContent } from './PurchasesListItemContent';
import { PurchasesListItemExtraContent } from './PurchasesListItemExtraContent';

export interface PurchasesListItemProps {
  card: PurchasedCard;
  state: CardState;
  onPress: () => void;
  /** Set if the payment still has to be confirmed. */
  onConfirm?: () => void;
}

/** A purchased card in the list. Cards that are greyed out cannot be opened. */
export function PurchasesListItem({ card, state, onPress, onConfirm }: PurchasesListItemProps) {
  const { margin, isLarge } = useScreenSpacing();
  const isDisabled = isGreyedOut(state) && !onConfirm;
  const status = (
    <PurchasesListItemExtraContent
      card={card}
      state={state}
      needsConfirmation={Boolean(onConfirm)}
    />
  );
  return (
    <View paddingVertical="spacing200" style={{ paddingHorizontal: margin }}>
      <Pressable
        testID="tivra-purchases-list-item"
        role={isDisabled ? undefined : 'button'}
        disabled={isDisabled}
        onPress={onConfirm ?? onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <View flexDirection="row">
          <CardPicture shop={card.shop} state={state} />
          <View flex={1} justifyContent="center" paddingLeft="spacing250">
            <PurchasesListItemContent card={card} isGreyedOut={isGreyedOut(state)} />
            {isLarge && status}
          </View>
        </View>
        {!isLarge && status}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.7 },
});
