import type { fr } from './fr';
import type { Translated } from './translated';

type French = typeof fr;
export type Texts = Translated<French>;

type Plural = { one: string; other: string };

type PathsOf<Group, Prefix extends string = ''> = {
  [Name in keyof Group & string]:
    | `${Prefix}${Name}`
    | (Group[Name] extends string | number | boolean | undefined | readonly unknown[]
        ? never
        : PathsOf<Group[Name], `${Prefix}${Name}.`>);
}[keyof Group & string];

/** The dotted path of a text, a list or a whole group. */
export type Key = PathsOf<French>;

type At<Group, Path> = Path extends `${infer Name}.${infer Rest}`
  ? At<Group[Name & keyof Group], Rest>
  : Group[Path & keyof Group];

type NamesIn<Text, Open extends string> = Text extends `${string}${Open}${infer Name}}${infer Rest}`
  ? Name | NamesIn<Rest, Open>
  : never;
type Placeholders<Text> = NamesIn<Text, '{{'> | NamesIn<Text, '%{'>;

/** The key of a text without placeholders, for components that take a text key as a prop. */
export type TextKey = {
  [Path in Key]: At<French, Path> extends string
    ? [Placeholders<At<French, Path>>] extends [never]
      ? Path
      : never
    : never;
}[Key];

type Value = string | number | null | undefined;
export type Values = Record<string, Value>;

/** Every placeholder in the text requires a value. */
type ValuesFor<Text> = Values & Record<Placeholders<Text>, Value>;
type Arguments<Text> = [Placeholders<Text>] extends [never]
  ? [values?: Values]
  : [values: ValuesFor<Text>];

type Counted<Group> = [Group] extends [Plural]
  ? ValuesFor<Group['one' | 'other']> & { count: number }
  : never;

type Joined<Parts> = Parts extends [infer First extends string, ...infer Rest]
  ? Rest extends []
    ? First
    : `${First}.${Joined<Rest>}`
  : never;
type Known<Parts> = [Joined<Parts>] extends [Key] ? unknown : never;
type SeveralParts = [string, string, ...string[]];

/** Looks a text up by its dotted key, which may also come in parts. */
export type Translate = {
  <Path extends Key>(key: Path, values: Counted<At<French, Path>>): string;
  <Parts extends SeveralParts>(...parts: Parts & Known<Parts>): At<Texts, Joined<Parts>>;
  <Parts extends SeveralParts>(
    ...parts: [...Parts, Values] & Known<Parts>
  ): At<Texts, Joined<Parts>> extends Plural ? string : At<Texts, Joined<Parts>>;
  <Path extends Key>(key: Path, ...values: Arguments<At<French, Path>>): At<Texts, Path>;
};
