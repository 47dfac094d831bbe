import { uuid } from 'app/_helpers/uuid';
import {
  type Block,
  blocksOf,
  type Column,
  columnsOf,
  type Design,
  type DesignNode,
  mapColumns,
  mapContents,
  type Row,
  rowsOf,
  type Values,
  withRows,
} from './design';

type Id = string | undefined;
export type Step = -1 | 1;

const SCHEMA_VERSION = 9;

/** Copies a design, passing every row, column and block through `change`. */
function mapNodes(design: Design, change: (node: DesignNode, className: string) => DesignNode) {
  const rows = rowsOf(design).map((row) => ({ ...row, ...change(row, 'u_row') }));
  return mapColumns(withRows(design, rows), (column) => ({
    ...column,
    ...change(column, 'u_column'),
    contents: column.contents?.map((block) => ({
      ...block,
      ...change(block, `u_content_${block.type}`),
    })),
  }));
}

/** Gives new elements and copies an id and a numbered HTML id. */
export function withIds(design: Design): Design {
  const seen = new Set<string>();
  const counters = { ...design.counters };
  const identified = mapNodes(design, (node, className) => {
    const isUnique = node.id && !seen.has(node.id);
    if (node.id) seen.add(node.id);
    if (isUnique) return node;
    // Stored before elements had ids. Styles and anchors may refer to its HTML id.
    if (!node.id && node.values?._meta) return { id: uuid() };
    counters[className] = (counters[className] ?? 0) + 1;
    const htmlID = `${className}_${counters[className]}`;
    const _meta = { htmlClassNames: className, ...node.values?._meta, htmlID };
    return { id: uuid(), values: { ...node.values, _meta } };
  });
  return { schemaVersion: SCHEMA_VERSION, ...identified, counters };
}

const hasBlock = (column: Column, id: Id) => column.contents?.some((block) => block.id === id);

/** The element with this id, and the ones that hold it. All are absent for the page. */
export function locate(design: Design, id: Id): { row?: Row; column?: Column; block?: Block } {
  const block = blocksOf(design).find((candidate) => candidate.id === id);
  const column = columnsOf(design).find((c) => c.id === id || hasBlock(c, id));
  const row = rowsOf(design).find((r) => r.id === id || (column && r.columns?.includes(column)));
  return { row, column, block };
}

/** Merges values into an element, or into the body if there is no id. */
export function setValues(design: Design, id: Id, values: Values): Design {
  const merge = <Node extends DesignNode>(node?: Node) => ({
    ...node,
    values: { ...node?.values, ...values },
  });
  if (!id) return { ...design, body: merge(design.body) };
  return mapNodes(design, (node) => (node.id === id ? merge(node) : node));
}

/** Appends the item if `after` isn't in the list. */
function insertAfter<Node extends DesignNode>(list: Node[], after: Id, item: Node) {
  const index = list.findIndex(({ id }) => id === after);
  return list.toSpliced(index < 0 ? list.length : index + 1, 0, item);
}

/** Adds a row below the selection, or at the end. */
export const addRow = (design: Design, selected: Id, cells: number[]) =>
  withIds(
    withRows(
      design,
      insertAfter(rowsOf(design), locate(design, selected).row?.id, {
        cells,
        columns: cells.map(() => ({ contents: [] })),
      }),
    ),
  );

/** Adds a block below the selected one, to the selected column or row, or at the end. */
export function addBlock(design: Design, selected: Id, block: Block): Design {
  const { row, column } = locate(design, selected);
  const target = column ?? row?.columns?.[0] ?? columnsOf(design).at(-1);
  if (!target) return addBlock(addRow(design, undefined, [1]), undefined, block);
  return withIds(
    mapContents(design, (blocks, { id }) =>
      id === target.id ? insertAfter(blocks, selected, block) : blocks,
    ),
  );
}

/** Replaces a row or a block with any number of copies. */
function repeat(design: Design, id: Id, times: number) {
  const expand = <Node extends DesignNode>(list: Node[]) =>
    list.flatMap((node) => (node.id === id ? Array.from({ length: times }, () => node) : [node]));
  return withIds(mapContents(withRows(design, expand(rowsOf(design))), expand));
}

export const remove = (design: Design, id: Id) => repeat(design, id, 0);
export const duplicate = (design: Design, id: Id) => repeat(design, id, 2);

function shift<Node>(list: Node[], node: Node, step: Step) {
  const index = list.indexOf(node);
  if (index < 0 || !list[index + step]) return undefined;
  return list.toSpliced(index, 1).toSpliced(index + step, 0, node);
}

/**
 * Moves a row or a block by one place; a block at the edge of its column goes to the neighbouring
 * one. Returns the same design if there is no such place.
 */
export function move(design: Design, id: Id, step: Step): Design {
  const { row, column, block } = locate(design, id);
  if (!block || !column) {
    const rows = row && shift(rowsOf(design), row, step);
    return rows ? withRows(design, rows) : design;
  }
  const shifted = shift(column.contents ?? [], block, step);
  if (shifted) return mapContents(design, (blocks, c) => (c === column ? shifted : blocks));

  const columns = columnsOf(design);
  const neighbour = columns[columns.indexOf(column) + step];
  if (!neighbour) return design;
  return mapContents(design, (blocks, c) => {
    if (c !== neighbour) return blocks.filter((other) => other !== block);
    return step > 0 ? [block, ...blocks] : [...blocks, block];
  });
}

/** The id of what an edit has added: a block, or a row. */
export function addedId(before: Design, after: Design) {
  const isNew = ({ id }: DesignNode) => !locate(before, id).row;
  const blocks = blocksOf(after).filter(isNew);
  const row = rowsOf(after).find(isNew);
  const isFirstBlock = !rowsOf(before).length && blocks.length > 0;
  return (isFirstBlock || !row ? blocks[0] : row)?.id;
}
