import { TabBarLayoutContext } from '@react-navigation/bottom-tabs';
import { HeaderHeightContext } from '@react-navigation/elements';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useLayoutEffect, useState } from 'react';

type HiddenHeader = { pages: number; wasShown: boolean };

const hiddenHeaders = new Map<string, HiddenHeader>();

/**
 * Hides the screen's header while mounted. If one page replaces another on the same screen, the
 * header stays hidden until the last one unmounts.
 */
export function useHiddenHeader() {
  const navigation = useNavigation();
  const { key } = useRoute();
  // Tabs have no header of their own: for them, the context holds the height of the home's header.
  const isTab = useContext(TabBarLayoutContext) !== undefined;
  const height = useContext(HeaderHeightContext) ?? 0;
  const [wasShown] = useState(!isTab && height > 0);

  useLayoutEffect(() => {
    const header = hiddenHeaders.get(key) ?? { pages: 0, wasShown };
    header.pages += 1;
    hiddenHeaders.set(key, header);
    if (header.wasShown) navigation.setOptions({ headerShown: false });

    return () => {
      header.pages -= 1;
      queueMicrotask(() => {
        if (header.pages > 0) return;
        hiddenHeaders.delete(key);
        if (header.wasShown) navigation.setOptions({ headerShown: true });
      });
    };
  }, [key, navigation, wasShown]);
}
