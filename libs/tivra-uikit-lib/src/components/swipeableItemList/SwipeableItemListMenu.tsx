import { useContext } from 'react';

import { ControlLabelsContext } from '../../ControlLabelsContext';
import { DotsVertical } from '../../icons';
import { PopOver, PopOverItem, PopOverMenu, PopOverProvider } from '../popOver';
import { Icon } from '../primitives';
import type { SwipeableAction } from './SwipeableItemListRightActions';

interface SwipeableItemListMenuProps {
  actions: readonly SwipeableAction[];
  /** The name of the row. */
  name?: string;
}

/** The row's actions as a menu, for users who don't swipe. */
export function SwipeableItemListMenu({ actions, name }: SwipeableItemListMenuProps) {
  const { more } = useContext(ControlLabelsContext);
  return (
    <PopOverProvider>
      <PopOver
        aria-label={name ? `${more}: ${name}` : more}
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
