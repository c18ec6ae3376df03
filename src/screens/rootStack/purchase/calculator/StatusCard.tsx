import { Animation, Assets } from '@/assets';
import { stackedCoins } from '@/assets/illustrations/stackedCoins';
import { AlertCardContentWithIcon, BaseAlertCard } from '@qirv-uikit';
import { Text } from '@tivra-uikit';

import { bankCard } from './bankCard';
import type { Summary } from './getSummary';

/** The card keeps its place and, mostly, its size while the order changes. */
export const statusCardBox = {
  minHeight: 78,
  justifyContent: 'center',
  paddingHorizontal: 12,
} as const;

const icons = { coins: stackedCoins, card: bankCard };

interface StatusCardProps {
  /** Without one, the answer is still on its way. */
  summary?: Summary;
  action?: { label: string; onPress: () => void };
}

/** What an order means for the user's money, or why it cannot be. */
export function StatusCard({ summary, action }: StatusCardProps) {
  if (!summary) {
    return (
      <BaseAlertCard variant="resume" style={statusCardBox}>
        <Animation
          source={Assets.LOADING_DOTS}
          resizeMode="cover"
          style={{ width: 220, height: 24 }}
        />
      </BaseAlertCard>
    );
  }
  const { look, icon, title, amount, description } = summary;
  return (
    <BaseAlertCard variant={look} style={statusCardBox}>
      <AlertCardContentWithIcon
        icon={icon && icons[icon]}
        title={title}
        amount={amount}
        description={description}
      >
        {action && (
          <Text
            variant="linkMd"
            role="button"
            color="purple500"
            marginTop="100"
            onPress={action.onPress}
          >
            {action.label}
          </Text>
        )}
      </AlertCardContentWithIcon>
    </BaseAlertCard>
  );
}
