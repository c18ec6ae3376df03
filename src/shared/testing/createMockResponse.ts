import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';

import {
  buildSchema,
  execute,
  getNullableType,
  isAbstractType,
  isEnumType,
  isListType,
  isNonNullType,
  isObjectType,
  type DocumentNode,
  type ExecutionResult,
  type GraphQLFieldResolver,
  type GraphQLOutputType,
} from 'graphql';

/** Resolved from the project's root, where tests run. */
const schema = buildSchema(readFileSync(resolve('.tivra/schema.graphql'), 'utf8'));

const scalars: Record<string, unknown> = { Boolean: false, Int: 0, Float: 0, Long: 0 };

function getEmptyValue(type: GraphQLOutputType): unknown {
  if (isListType(type)) return [];
  if (isObjectType(type)) return {};
  if (isAbstractType(type)) return { __typename: schema.getPossibleTypes(type)[0]?.name };
  if (isEnumType(type)) return type.getValues()[0]?.value;
  return scalars[String(type)] ?? '';
}

const readField: GraphQLFieldResolver<Record<string, unknown>, unknown> = (
  source,
  _args,
  _context,
  { fieldName, returnType },
) => {
  const value = source[fieldName];
  if (value !== undefined || !isNonNullType(returnType)) return value;
  return getEmptyValue(getNullableType(returnType));
};

/**
 * Executes a document as if the gateway only knew `data`: adds type names, and empty values for
 * required fields that the test leaves out.
 */
export const createMockResponse = async (
  document: DocumentNode,
  data: object,
  variableValues: Record<string, unknown>,
): Promise<ExecutionResult> =>
  execute({ schema, document, rootValue: data, variableValues, fieldResolver: readField });
