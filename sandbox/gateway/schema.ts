import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { createSchema } from 'graphql-yoga';
import { GraphQLScalarType, Kind, type GraphQLSchema } from 'graphql';

import type { Context } from './context.ts';
import { features } from './features.ts';

const toLong = (value: unknown): number => {
  const number = typeof value === 'string' && /^-?\d+$/.test(value) ? Number(value) : value;
  if (Number.isSafeInteger(number)) return number as number;
  throw new TypeError(`Not a whole number: ${String(value)}`);
};

const Long = new GraphQLScalarType({
  name: 'Long',
  serialize: toLong,
  parseValue: toLong,
  parseLiteral: (node) =>
    toLong(node.kind === Kind.INT || node.kind === Kind.STRING ? node.value : undefined),
});

/** Relative to the project's root, where all scripts and tests run. */
const readSchema = (file: string) => readFileSync(join('sandbox', 'gateway', file), 'utf8');

export const createGatewaySchema = (): GraphQLSchema =>
  createSchema<Context>({
    typeDefs: [
      readSchema('schema.graphql'),
      readSchema('enumerations.graphql'),
      ...Object.keys(features).map((name) => readSchema(`features/${name}/schema.graphql`)),
    ],
    resolvers: [{ Long }, ...Object.values(features).map(({ resolvers }) => resolvers)],
  });
