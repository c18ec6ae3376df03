import type { frTranslation } from './fr';

export type LanguageCode = 'fr' | 'en' | 'nl';

/** The shape of `Table`, with its text literals widened to `string`. */
export type SameTexts<Table> = {
  readonly [Key in keyof Table]: Table[Key] extends string ? string : SameTexts<Table[Key]>;
};

type FrenchTable = typeof frTranslation;
export type TextTable = SameTexts<FrenchTable>;

type TextPaths<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string
    ? Key
    : `${Key}.${TextPaths<Table[Key]>}`;
}[keyof Table & string];

type GroupPaths<Table> = {
  [Key in keyof Table & string]: Table[Key] extends string
    ? never
    : Key | `${Key}.${GroupPaths<Table[Key]>}`;
}[keyof Table & string];

type TextAt<Table, Path extends string> = Path extends `${infer Head}.${infer Rest}`
  ? Head extends keyof Table
    ? TextAt<Table[Head], Rest>
    : never
  : Path extends keyof Table
    ? Table[Path]
    : never;

type PlaceholderNames<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Name | PlaceholderNames<Rest>
  : never;

/** The path of a text, section first: "genericErrorScreen.apiProblem.title". */
export type TextKey = TextPaths<FrenchTable>;

type ContextForm = 'ACCEPTED' | 'DECLINED' | 'LOCKED' | 'ACTIVE';
type ContextPairOf<Key> = Key extends `${infer Base}_${infer Context extends ContextForm}`
  ? [Base, Context]
  : never;
type ContextPair = ContextPairOf<TextKey>;
/** A key that exists only with a context appended, such as a card's status. */
type ContextKey = ContextPair[0];
type ContextOf<Key extends ContextKey> = Extract<ContextPair, [Key, string]>[1];

export type TranslationKey = TextKey | ContextKey;

/** The path of a group of texts that are looked up by data, e.g. "common.countriesISO2". */
export type TranslationGroup = GroupPaths<FrenchTable>;

type TextsIn<Table> = Extract<Table[keyof Table], string>;

export type TextValue = string | number;
export type TextValues = Readonly<Record<string, TextValue>>;

type ValuesFor<Text> = Readonly<Record<PlaceholderNames<Text>, TextValue>> & {
  readonly count?: number;
};

type ArgumentFor<Text> = [PlaceholderNames<Text>] extends [never]
  ? [values?: ValuesFor<Text>]
  : [values: ValuesFor<Text>];

/** The arguments for a text's placeholders; optional if it has none. */
export type ValuesArgument<Key extends TranslationKey> = Key extends ContextKey
  ? [
      values: ValuesFor<TextAt<FrenchTable, `${Key}_${ContextOf<Key>}`>> & {
        readonly context: ContextOf<Key>;
      },
    ]
  : ArgumentFor<TextAt<FrenchTable, Key>>;

export type GroupValuesArgument<Group extends TranslationGroup> = ArgumentFor<
  TextsIn<TextAt<FrenchTable, Group>>
>;
