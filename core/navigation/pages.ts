import type { ParamsOf } from './params';

/**
 * The pages of the layouts, from whose rows the names and parameters below are derived. Each layout
 * adds its own, as the core knows no page.
 */
export interface Layouts {
  none: Record<never, never>;
}

type Rows = Layouts[keyof Layouts];

type NamesOf<Part> = Part extends unknown ? Extract<keyof Part, string> : never;

type RowOf<Name, Part = Rows> = Part extends unknown
  ? Name extends keyof Part
    ? Part[Name]
    : never
  : never;

type InnerPagesOf<Row> = Row extends { pages: infer Pages } ? Pages : never;

type InnerNamesOf<Part> = Part extends unknown
  ? { [Name in keyof Part]: NamesOf<InnerPagesOf<Part[Name]>> }[keyof Part]
  : never;

/** Every page that stands in a stack. */
export type PageName = NamesOf<Rows>;

/** The pages that others hold as tabs; opening one opens its page on that tab. */
export type InnerPageName = InnerNamesOf<Rows>;

type KindsOf<Row> = Row extends { params: infer Kinds } ? Kinds : Record<never, never>;

type Opened<Row> = Row extends unknown
  ? ParamsOf<KindsOf<Row>> &
      (Row extends { pages: infer Pages } ? { screen?: NamesOf<Pages> } : unknown)
  : never;

/** What a page is opened with, in either layout. */
type OpenParams<Name> = Name extends PageName ? Opened<RowOf<Name>> : Record<never, never>;

/** Parameters and what is handed over. The parameters may be left out when none is needed. */
export type OpenArgs<Name> =
  Record<never, never> extends OpenParams<Name>
    ? [params?: OpenParams<Name>, handedOver?: unknown]
    : [params: OpenParams<Name>, handedOver?: unknown];

/** A name with what belongs to it, for functions that take any page. */
export type OpenRequest = {
  [Name in PageName | InnerPageName]: [name: Name, ...OpenArgs<Name>];
}[PageName | InnerPageName];

type AllKeys<Part> = Part extends unknown ? keyof Part : never;
type ValueOf<Part, Key> = Part extends unknown
  ? Key extends keyof Part
    ? Part[Key]
    : never
  : never;

/**
 * What a page finds in its parameters: those that both layouts require are certain, the others may
 * be missing.
 */
type Merged<Part> = {
  [Key in AllKeys<Part> as [Part] extends [Record<Key, unknown>] ? Key : never]: ValueOf<Part, Key>;
} & { [Key in AllKeys<Part>]?: ValueOf<Part, Key> };

export type PageParams<Name extends PageName> = Merged<Opened<RowOf<Name>>>;

/** For parts that stand in many pages: whatever any of them may have. */
export type AnyPageParams = {
  [Key in AllKeys<Opened<RowOf<PageName>>>]?: ValueOf<Opened<RowOf<PageName>>, Key>;
};
