import type { ReactNode } from 'react';

import { DefaultTivraHeader, type StackHeaderProps } from '../headers';
import { ErrorBoundary } from './ErrorBoundary';

/** If a custom header fails to render, the default one still offers the title and the way back. */
export const withHeaderBoundary = <Props extends StackHeaderProps>(
  header: (props: Props) => ReactNode,
) =>
  function renderHeader(props: Props) {
    return (
      <ErrorBoundary renderFailure={() => <DefaultTivraHeader {...props} />}>
        {header(props)}
      </ErrorBoundary>
    );
  };
