import { useContext } from 'react';

import { ControlLabelsContext } from '../../ControlLabelsContext';
import { DotsVertical } from '../../icons';
import { PopOver, PopOverItem, PopOverMenu, PopOverProvider } from '../popOver';
import { Icon } from '../primitives';
import type { SwipeableAction } from './SwipeableItemListRightActions';

/** The row's actions for everybody who does not swipe. */
export function SwipeableItemListMenu({ actions }: { actions: readonly SwipeableAction[] }) {
  const { more } = useContext(ControlLabelsContext);
  return (
    <PopOverProvider>
      <PopOver
        aria-label={more}
        width={220}
        content={
          <PopOverMenu>
            {actions.map(({ label, icon, callback }) => (
              <PopOverItem key={label} label={label} icon={icon} onPress={callback} />
            ))}
          </PopOverMenu>
        }
      >
        <Icon svg={DotsVertical} size={20} color="neutralForegroundBalanced" />
      </PopOver>
    </PopOverProvider>
  );
}
