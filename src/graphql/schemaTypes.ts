import type { introspection } from './graphql-env.d.ts';

type Types = introspection['types'];
type Scalars = {
  Boolean: boolean;
  Float: number;
  ID: string;
  Int: number;
  Long: number;
  String: string;
};

/**
 * What is known of one object of the gateway's schema when no single document describes it:
 * any field may be absent, as documents select different ones.
 */
export type SchemaType<Name extends string> = Name extends keyof Scalars
  ? Scalars[Name]
  : Name extends keyof Types
    ? Shape<Types[Name]>
    : unknown;

type Shape<Type> = Type extends { enumValues: infer Values }
  ? Values
  : Type extends { possibleTypes: infer Member extends string }
    ? Member extends string
      ? SchemaType<Member>
      : never
    : Type extends { name: infer Name; fields: infer Fields }
      ? { __typename?: Name } & { [Field in keyof Fields]?: FieldValue<Fields[Field]> | null }
      : Type extends { inputFields: infer Inputs extends readonly { name: string }[] }
        ? { [Input in Inputs[number] as Input['name']]?: FieldValue<Input> | null }
        : unknown;

type FieldValue<Field> = Field extends { type: infer Type } ? Value<Type> : unknown;

type Value<Type> = Type extends { kind: 'NON_NULL'; ofType: infer Inner }
  ? Value<Inner>
  : Type extends { kind: 'LIST'; ofType: infer Inner }
    ? readonly Value<Inner>[]
    : Type extends { name: infer Name extends string }
      ? SchemaType<Name>
      : unknown;
