import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

import { config } from '../config';

type Options<Data, Variables extends OperationVariables> = useQuery.Options<
  NoInfer<Data>,
  NoInfer<Variables>
>;

/** `useQuery` with a header that tells the gateway from which screen the query comes. */
export function useCustomQuery<Data, Variables extends OperationVariables>(
  document: TypedDocumentNode<Data, Variables>,
  ...[options]: Record<string, never> extends Variables
    ? [options?: Options<Data, Variables>]
    : [options: Options<Data, Variables>]
): useQuery.Result<Data, Variables, 'empty' | 'complete'>;
export function useCustomQuery(
  document: TypedDocumentNode<unknown>,
  options: useQuery.Options<unknown> = {},
) {
  const route = useContext(NavigationRouteContext);
  const referer = `${config.deepLinkSchema ?? ''}${route?.name ?? ''}`;
  const headers = { ...options.context?.headers, 'x-referer': referer };
  return useQuery(document, { ...options, context: { ...options.context, headers } });
}
