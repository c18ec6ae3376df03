import { Animation, Assets } from '@/assets';
import { stackedCoins } from '@/assets/illustrations/stackedCoins';
import { AlertCardContentWithIcon, BaseAlertCard } from '@qirv-uikit';
import { Text } from '@tivra-uikit';

import { bankCard } from './bankCard';
import type { Summary } from './getSummary';

/** The minimum height keeps the layout mostly stable while the order changes. */
export const statusCardBox = {
  minHeight: 78,
  justifyContent: 'center',
  paddingHorizontal: 12,
} as const;

const icons = { coins: stackedCoins, card: bankCard };

interface StatusCardProps {
  /** Undefined while loading. */
  summary?: Summary;
  action?: { label: string; onPress: () => void };
}

/** Shows the remaining balance, the amount due by card, or the reason for a refusal. */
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
  const { variant, icon, title, amount, description } = summary;
  return (
    <BaseAlertCard variant={variant} style={statusCardBox}>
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
