import {
  defaultFieldResolver,
  type FieldNode,
  type GraphQLResolveInfo,
  type GraphQLSchema,
  getNamedType,
  getNullableType,
  isLeafType,
  isListType,
  isNonNullType,
  isObjectType,
  type OperationDefinitionNode,
  type ValidationRule,
} from 'graphql';
import type { Context } from '../context';
import { badInput, failure } from '../guards';
import { isAdministrator } from '../store/members';
import { rootFields } from './access';
import { fieldsBelow } from './selects';

/** What one operation may ask for. The client's documents need at most half of it, as a test checks. */
export const LIMITS = {
  tokens: 1000,
  depth: 14,
  /** Each may be a search of its own. */
  rootFields: 10,
  /** Resolved fields: lists in lists multiply them, however short the query is. */
  cost: 100_000,
  /** Of all texts that a change brings. Each reader's browser has to show them. */
  characters: 500_000,
  /** Of the same change as JSON: names and lists of numbers take as long to send to every reader. */
  jsonCharacters: 2_000_000,
  /** Of a name or a title, which stand in menus and lists. */
  nameCharacters: 1000,
};

const tooLarge = (what: string) => failure(`The query ${what}`, 'QUERY_TOO_LARGE');

/** Limits what can be told from an operation's text. Introspection has a rule of its own. */
export const limitShape =
  ({ depth, rootFields }: typeof LIMITS): ValidationRule =>
  (context) => {
    const depths = new Map<FieldNode, number>();
    const below = (node: FieldNode | OperationDefinitionNode) =>
      fieldsBelow([node], (name) => context.getFragment(name)).filter(
        ({ name }) => !name.value.startsWith('__'),
      );
    const depthOf = (node: FieldNode): number => {
      const known = depths.get(node);
      if (known !== undefined) return known;
      // Ends a cycle of fragments, which another rule reports.
      depths.set(node, 0);
      const levels = 1 + Math.max(0, ...below(node).map(depthOf));
      depths.set(node, levels);
      return levels;
    };
    return {
      OperationDefinition(operation) {
        const roots = below(operation);
        if (roots.length > rootFields) context.reportError(tooLarge('has too many fields'));
        if (roots.some((root) => depthOf(root) > depth))
          context.reportError(tooLarge('is nested too deeply'));
      },
    };
  };

/** By the coerced variables, which are a new object for each query and each event. */
const spent = new WeakMap<object, number>();
const widths = new WeakMap<FieldNode, number>();

/** A JSON value is a record of its own: it is often computed, and always sent as text. */
const JSON_COST = 10;

/** How many fields each record of this field's result has to resolve. */
function widthOf({ fieldNodes, fragments }: GraphQLResolveInfo): number {
  return fieldNodes.reduce((sum, node) => {
    const width = widths.get(node) ?? fieldsBelow([node], (name) => fragments[name]).length;
    widths.set(node, width);
    return sum + width;
  }, 0);
}

const isOverLimit = ({ variableValues }: GraphQLResolveInfo) =>
  (spent.get(variableValues) ?? 0) > LIMITS.cost;

function spend(info: GraphQLResolveInfo, fields: number): void {
  spent.set(info.variableValues, (spent.get(info.variableValues) ?? 0) + fields);
  if (isOverLimit(info)) throw tooLarge('asks for too much at once');
}

/** Counts the fields of every record before they are resolved, and refuses those over the limit. */
export function limitCost(schema: GraphQLSchema): void {
  for (const type of Object.values(schema.getTypeMap())) {
    if (!isObjectType(type) || type.name.startsWith('__')) continue;
    for (const field of Object.values(type.getFields())) {
      const result = getNamedType(field.type);
      const isJSON = result.name === 'JSON';
      const isList = isListType(getNullableType(field.type));
      if (isLeafType(result) && !isJSON && !isList) continue;
      const resolve = field.resolve ?? defaultFieldResolver;
      field.resolve = (source, args, context: Context, info) => {
        const count = (value: unknown) => {
          const records = Array.isArray(value) ? value.length : Number(Boolean(value));
          spend(info, records * Math.max(1, widthOf(info)));
          return value;
        };
        // One error is enough: thousands would take longer than what they refuse.
        if (isOverLimit(info) && !isNonNullType(field.type)) return null;
        if (isJSON) spend(info, JSON_COST);
        const value: unknown = resolve(source, args, context, info);
        return value instanceof Promise ? value.then(count) : count(value);
      };
    }
  }
}

const NAMES = /(?:name|title|alias|subjectText)$/i;

/** What clients show in a frame, with its scripts: an endless one may stop the reader's whole page. */
const PAGE = '<htmlcode>';

interface Text {
  /** The name of the field that it is in. */
  key: string;
  text: string;
}

function textsIn(value: unknown, key = ''): Text[] {
  if (typeof value === 'string') return [{ key, text: value }];
  if (typeof value !== 'object' || value === null) return [];
  return Object.entries(value).flatMap(([name, item]) => textsIn(item, name));
}

/** Administrators' pages are remembered: others may bring them again, as in the copy of a post. */
function limitPages({ store, member }: Context, texts: Text[]): void {
  for (const { text } of texts) {
    if (!text.includes(PAGE)) continue;
    if (isAdministrator(member)) store.pages.add(text);
    if (!store.pages.has(text))
      throw badInput('Only administrators may add pages with code of their own');
  }
}

/** Refuses to store texts that nobody writes, and pages by anybody but administrators. */
export function limitTexts(schema: GraphQLSchema): void {
  for (const { operation, field } of rootFields(schema)) {
    const { resolve } = field;
    if (operation !== 'mutation' || !resolve) continue;
    field.resolve = (source, args, context, info) => {
      const texts = textsIn(args);
      const characters = texts.reduce((sum, { text }) => sum + text.length, 0);
      const isLongName = ({ key, text }: Text) =>
        NAMES.test(key) && text.length > LIMITS.nameCharacters;
      const isTooLong =
        characters > LIMITS.characters || JSON.stringify(args).length > LIMITS.jsonCharacters;
      if (isTooLong || texts.some(isLongName)) throw badInput('This text is too long');
      limitPages(context, texts);
      return resolve(source, args, context, info);
    };
  }
}
