import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFooterHeight } from '@tivra-uikit';
import { useMessages } from '@tivra-uikit/components/snackbar/useMessages';

import { useTheme } from '../../theme';
import { BottomSnackbarContext, type BottomSnackbarContextValue } from './BottomSnackbarContext';
import { Snackbar } from './Snackbar';
import { SnackbarArea } from './SnackbarArea';
import type { SnackbarConfig, SnackbarManagerProps, SnackbarOptions } from './snackbarTypes';

/** Shows the app's short messages above every screen and sheet inside it. */
export function BottomSnackbarManager({ resetKey, children }: SnackbarManagerProps) {
  const { spacing } = useTheme();
  const { messages: snackbars, show, hide } = useMessages<SnackbarOptions>(resetKey);
  const [isScreenWithTab, setIsScreenWithTab] = useState(false);
  const [isSmall, setIsSmall] = useState(false);
  const baseOffset = isScreenWithTab ? spacing.spacing850 : spacing.spacing300;
  const footerHeight = useFooterHeight();
  const sheetHeight = useFooterHeight('sheet');
  const { height: windowHeight } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();

  function getBottomOffset({ spacingFromBottom = 0, hasRoomOnPages }: SnackbarConfig) {
    const occupied = hasRoomOnPages ? sheetHeight : footerHeight;
    // Stay visible: a sheet may be as tall as the screen.
    const clearance = Math.min(occupied + spacing.spacing100, windowHeight / 2);
    return Math.max(clearance, Math.max(spacingFromBottom, bottom) + baseOffset);
  }

  const showBottomSnackbar: BottomSnackbarContextValue['showBottomSnackbar'] = (
    message,
    type,
    config = { spacingFromBottom: 0, permanent: false },
    leftComponent,
    rightComponent,
    onPress,
    label,
  ) => show({ message, type, config, leftComponent, rightComponent, onPress, label });

  return (
    <BottomSnackbarContext
      value={{
        showBottomSnackbar,
        hideBottomSnackbar: hide,
        snackbars,
        isSnackbarShown: snackbars.length > 0,
        isScreenWithTab,
        setIsScreenWithTab,
        isSmall,
        setIsSmall,
      }}
    >
      {children}
      <SnackbarArea>
        {snackbars.map(({ id, message, config, ...entry }) => (
          <Snackbar
            key={id}
            id={id}
            isSmall={isSmall}
            {...entry}
            config={{
              ...config,
              fromBottom: true,
              spacingFromBottom: getBottomOffset(config ?? {}),
            }}
          >
            {message}
          </Snackbar>
        ))}
      </SnackbarArea>
    </BottomSnackbarContext>
  );
}
