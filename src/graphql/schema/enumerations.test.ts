import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { buildSchema, isEnumType, isUnionType, isInterfaceType } from 'graphql';

import * as enumerations from './enumerations';
import { possibleTypes } from './possibleTypes';
import * as unused from './unusedEnumerations';

const schema = buildSchema(readFileSync(join(__dirname, '../../../.tivra/schema.graphql'), 'utf8'));

const served = Object.values(schema.getTypeMap())
  .filter(isEnumType)
  .filter((type) => !type.name.startsWith('__'));

test('the tables match the schema (npm run schema)', () => {
  const tables = Object.entries({ ...enumerations, ...unused });
  const members = tables.map(([name, table]) => [name, Object.values(table)]);
  const types = served.map((type) => [type.name, type.getValues().map((value) => value.name)]);

  expect(Object.fromEntries(members)).toEqual(Object.fromEntries(types));
});

test('the country keys, shown to users, keep their order', () => {
  expect(Object.keys(enumerations.PacPerkUtilisationAncvPaperDomicileAddressCountry)).toEqual([
    'Allemagne',
    'Andorre',
    'Belgique',
    'Espagne',
    'France',
    'Italie',
    'Luxembourg',
    'Monaco',
    'Suisse',
  ]);
});

test('possibleTypes matches the unions and interfaces of the schema', () => {
  const expected: Record<string, readonly string[]> = possibleTypes;
  const abstractTypes = Object.values(schema.getTypeMap()).filter(
    (type) => isUnionType(type) || isInterfaceType(type),
  );

  for (const type of abstractTypes) {
    const members = schema.getPossibleTypes(type).map((member) => member.name);
    expect([type.name, members.sort()]).toEqual([type.name, expected[type.name]]);
  }
});
