/**
 * The stored design format. Only the fields that the editor reads are typed; all others, and blocks
 * of unknown types, are kept as they are.
 */

export type DisplayMode = 'email' | 'web';

export interface LinkAction {
  name?: string;
  values?: { href?: string; target?: string };
}

/** The `values` of the body, a row, a column or a block. Lengths are CSS text. */
export interface Values {
  _meta?: { htmlID?: string; htmlClassNames?: string };
  backgroundColor?: string;
  padding?: string;
  contentWidth?: string;
  textColor?: string;
  fontFamily?: { label?: string; value?: string };
  linkStyle?: { linkColor?: string; linkUnderline?: boolean };
  preheaderText?: string;
  containerPadding?: string;
  textAlign?: string;
  lineHeight?: string;
  fontSize?: string;
  color?: string;
  /** HTML, also in headings and buttons. */
  text?: string;
  headingType?: string;
  src?: { url?: string; width?: number; height?: number; maxWidth?: string };
  altText?: string;
  /** An image's link. */
  action?: LinkAction;
  /** A button's link. */
  href?: LinkAction;
  buttonColors?: { color?: string; backgroundColor?: string };
  borderRadius?: string;
  border?: { borderTopWidth?: string; borderTopStyle?: string; borderTopColor?: string };
  html?: string;
  content_types?: string;
}

export interface DesignNode {
  id?: string;
  values?: Values;
}

export interface Block extends DesignNode {
  type: string;
  slug?: string;
}

export interface Column extends DesignNode {
  contents?: Block[];
}

export interface Row extends DesignNode {
  /** The columns' relative widths. */
  cells?: number[];
  columns?: Column[];
}

export interface Design {
  schemaVersion?: number;
  /** The last number used in an HTML id, by class name. */
  counters?: Record<string, number>;
  body?: DesignNode & { rows?: Row[] };
}

export const CONTENT_SLUG = 'brivell_content';

export const isContentBlock = ({ type, slug }: Block) => type === 'custom' && slug === CONTENT_SLUG;

export const rowsOf = (design: Design) => design.body?.rows ?? [];
export const columnsOf = (design: Design) => rowsOf(design).flatMap((row) => row.columns ?? []);
export const blocksOf = (design: Design) => columnsOf(design).flatMap((c) => c.contents ?? []);

export const withRows = (design: Design, rows: Row[]): Design => ({
  ...design,
  body: { ...design.body, rows },
});

export const mapColumns = (design: Design, change: (column: Column) => Column) =>
  withRows(
    design,
    rowsOf(design).map((row) => (row.columns ? { ...row, columns: row.columns.map(change) } : row)),
  );

export const mapContents = (design: Design, change: (blocks: Block[], column: Column) => Block[]) =>
  mapColumns(design, (column) => ({ ...column, contents: change(column.contents ?? [], column) }));

/** Turns the app's content blocks into text blocks that show their placeholder. */
export const replaceBrivellContent = ({ designTemplate }: { designTemplate: Design }) =>
  mapContents(designTemplate, (blocks) =>
    blocks.map((block) =>
      isContentBlock(block)
        ? { type: 'text', values: { ...block.values, text: block.values?.content_types } }
        : block,
    ),
  );
