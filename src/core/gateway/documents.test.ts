import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import {
  buildASTSchema,
  executeSync,
  getNullableType,
  isEnumType,
  isListType,
  Kind,
  OperationTypeNode,
  parse,
  visit,
  type DocumentNode,
  type GraphQLOutputType,
} from 'graphql';

import { initGraphQLCache } from './initGraphQLCache';

const root = join(__dirname, '../../..');
const readText = (file: string) => readFileSync(join(root, file), 'utf8');

const remove = () => null;
/** Removes all arguments, so that any document can be executed without variables. */
const withoutArguments = {
  Argument: remove,
  InputValueDefinition: remove,
  VariableDefinition: remove,
};
const schemaDocument = visit(parse(readText('.tivra/schema.graphql')), withoutArguments);
const schema = buildASTSchema(schemaDocument, { assumeValid: true });

/** Every document of the app, each with all fragments. */
function readDocuments() {
  const files = readdirSync(join(root, 'src'), { encoding: 'utf8', recursive: true });
  const sources = files
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => readText(`src/${file}`));
  const texts = [...sources.join().matchAll(/\bgraphql\(\s*`([^`]+)`/g)].map(([, text]) => text);
  const { definitions } = parse(texts.join('\n'));
  const fragments = definitions.filter(({ kind }) => kind === Kind.FRAGMENT_DEFINITION);
  return definitions
    .filter((definition) => definition.kind === Kind.OPERATION_DEFINITION)
    .map((operation) => {
      const query: DocumentNode = { kind: Kind.DOCUMENT, definitions: [operation, ...fragments] };
      return { name: operation.name?.value, type: operation.operation, query };
    });
}

function createValue(type: GraphQLOutputType): unknown {
  const nullableType = getNullableType(type);
  if (isListType(nullableType)) return [createValue(nullableType.ofType)];
  return isEnumType(nullableType) ? nullableType.getValues()[0]?.value : 1;
}

/** A response about one user, one shop, one card: everything has the same id. */
function createResponse(query: DocumentNode, unionMember: number) {
  const { data, errors } = executeSync({
    schema,
    document: visit(query, withoutArguments),
    fieldResolver: (_source, _arguments, _context, { returnType }) => createValue(returnType),
    typeResolver: (_value, _context, _info, type) => {
      const members = schema.getPossibleTypes(type);
      return members[unionMember % members.length]?.name;
    },
  });
  if (!data) throw new Error(`No response could be generated: ${errors}`);
  return data;
}

const documents = readDocuments();

test.each([
  { order: 'as written', operations: documents, unionMember: 0 },
  { order: 'as written', operations: documents, unionMember: 1 },
  { order: 'in reverse', operations: documents.toReversed(), unionMember: 0 },
  { order: 'in reverse', operations: documents.toReversed(), unionMember: 1 },
])(
  'no response makes another cached query incomplete: $order, member $unionMember',
  ({ operations, unionMember }) => {
    const cache = initGraphQLCache();
    for (const { type, query } of operations) {
      const dataId = type === OperationTypeNode.QUERY ? 'ROOT_QUERY' : 'ROOT_MUTATION';
      const result = createResponse(cache.transformDocument(query), unionMember);
      cache.write({ dataId, query, result });
    }
    const incomplete = documents.filter(
      ({ type, query }) => type === OperationTypeNode.QUERY && !cache.readQuery({ query }),
    );
    expect(incomplete.map(({ name }) => name)).toEqual([]);
  },
);
