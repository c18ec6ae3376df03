import { testIdPrefix } from '../../testIdPrefix';
import { Text } from '../primitives';

const testId = `${testIdPrefix}amount-card-bottomSection-label`;

export interface AmountCardDateExpirationLabelProps {
  label: string;
  date: string;
}

export function AmountCardDateExpirationLabel({ label, date }: AmountCardDateExpirationLabelProps) {
  return (
    <Text testID={testId} variant="bodyNormalSm" color="neutralForegroundPowerful" flex={1}>
      {label}
      <Text testID={`${testId}-date`} variant="bodyPlumpSm" color="neutralForegroundBase">
        {` ${date}`}
      </Text>
    </Text>
  );
}
