import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { InertView } from '../primitives/InertView';
import { useIsCovered } from './openPanels';

/** Must contain everything that opens sheets. Nothing behind an open sheet is accessible. */
export function SheetHost({ children }: { children: ReactNode }) {
  return (
    <BottomSheetModalProvider>
      <InertView when={useIsCovered()} style={styles.behind}>
        {children}
      </InertView>
    </BottomSheetModalProvider>
  );
}

const styles = StyleSheet.create({ behind: { flex: 1 } });
