import { useMessages } from '@tivra-uikit/components/snackbar/useMessages';

import { Snackbar } from './Snackbar';
import { SnackbarContext, type SnackbarContextValue } from './SnackbarContext';
import { SnackbarArea } from './SnackbarArea';
import type { SnackbarManagerProps, SnackbarOptions } from './snackbarTypes';

/** Like `BottomSnackbarManager`, but at the top of the screen. */
export function SnackbarManager({ resetKey, children }: SnackbarManagerProps) {
  const { messages: snackbars, show, hide } = useMessages<SnackbarOptions>(resetKey);

  const showSnackbar: SnackbarContextValue['showSnackbar'] = (
    message,
    type,
    config = { permanent: false, textStyle: {} },
    leftComponent,
    rightComponent,
  ) => show({ message, type, config, leftComponent, rightComponent });

  return (
    <SnackbarContext
      value={{
        showSnackbar,
        hideSnackbar: hide,
        snackbars,
        isSnackbarShown: snackbars.length > 0,
      }}
    >
      <SnackbarArea>
        {snackbars.map(({ id, message, type, config, leftComponent, rightComponent }) => (
          <Snackbar
            key={id}
            id={id}
            type={type}
            leftComponent={leftComponent}
            rightComponent={rightComponent}
            config={{ ...config, fromBottom: false, spacingFromBottom: 0 }}
          >
            {message}
          </Snackbar>
        ))}
      </SnackbarArea>
      {children}
    </SnackbarContext>
  );
}
