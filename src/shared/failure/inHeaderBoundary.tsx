import type { ReactNode } from 'react';

import { DefaultTivraHeader, type StackHeaderProps } from '../headers';
import { ErrorBoundary } from './ErrorBoundary';

/** A header that cannot be drawn leaves its title and the way back. */
export const inHeaderBoundary = <Props extends StackHeaderProps>(
  header: (props: Props) => ReactNode,
) =>
  function drawHeader(props: Props) {
    return (
      <ErrorBoundary renderFailure={() => <DefaultTivraHeader {...props} />}>
        {header(props)}
      </ErrorBoundary>
    );
  };
