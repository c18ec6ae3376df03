import { readFileSync } from 'node:fs';
import { resolve } from 'node:path';

import { createSchema } from 'graphql-yoga';
import { GraphQLScalarType, Kind, type GraphQLSchema } from 'graphql';

import type { Context } from './context.ts';
import { foodQueries } from './resolvers/food.ts';
import { cardMutations, cardQueries } from './resolvers/purchasedCards.ts';
import { purchaseMutations, purchaseQueries } from './resolvers/purchases.ts';
import { shopQueries, shopResolvers } from './resolvers/shops.ts';
import {
  countryQueries,
  deviceMutations,
  organizationResolvers,
  userQueries,
} from './resolvers/user.ts';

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

/** The project's scripts and tests all run in its own folder. */
const definitions = resolve('schema.graphql');

export const createGatewaySchema = (): GraphQLSchema =>
  createSchema<Context>({
    typeDefs: readFileSync(definitions, 'utf8'),
    resolvers: {
      Long,
      Organization: organizationResolvers,
      Shop: shopResolvers,
      Query: {
        ...userQueries,
        ...countryQueries,
        ...shopQueries,
        ...purchaseQueries,
        ...cardQueries,
        ...foodQueries,
      },
      Mutation: { ...deviceMutations, ...purchaseMutations, ...cardMutations },
    },
  });
