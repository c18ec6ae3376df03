import type { ReactNode } from 'react';

import { Snackbar } from './Snackbar';
import { SnackbarContext, type SnackbarContextValue } from './SnackbarContext';
import { SnackbarStrip } from './SnackbarStrip';
import { useSnackbarList } from './useSnackbarList';

/** The twin of the bottom manager, whose bars come from the top of the screen. */
export function SnackbarManager({ children }: { children: ReactNode }) {
  const { snackbars, show, hide } = useSnackbarList();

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
      <SnackbarStrip edge="top">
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
      </SnackbarStrip>
      {children}
    </SnackbarContext>
  );
}
