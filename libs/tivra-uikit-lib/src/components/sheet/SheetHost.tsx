import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { OutOfReach } from '../primitives/OutOfReach';
import { useIsCovered } from './openPanels';

/** Must contain everything that opens sheets. Nothing behind an open one is accessible. */
export function SheetHost({ children }: { children: ReactNode }) {
  return (
    <BottomSheetModalProvider>
      <OutOfReach when={useIsCovered()} style={styles.behind}>
        {children}
      </OutOfReach>
    </BottomSheetModalProvider>
  );
}

const styles = StyleSheet.create({ behind: { flex: 1 } });
