import { testIdPrefix } from '../../testIdPrefix';
import { PopOverItem, PopOverMenu } from '../popOver';

const testId = `${testIdPrefix}amount-card-quick-action-container`;

export interface QuickAction {
  label: string;
  icon?: string;
  callback: () => void;
}

export function AmountCardQuickActions({ quickActions }: { quickActions: readonly QuickAction[] }) {
  return (
    <PopOverMenu testID={testId}>
      {quickActions.map(({ label, icon, callback }, index) => (
        <PopOverItem
          key={label}
          testID={`${testId}-item-${index}`}
          label={label}
          icon={icon}
          onPress={callback}
        />
      ))}
    </PopOverMenu>
  );
}
