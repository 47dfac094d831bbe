/*
 * Turns a design into a complete HTML document, as tables for mail or as flex boxes for the web.
 * Data flows down from the document to rows, columns and blocks, and each block type has a
 * renderer that returns its markup. Styles pass through one helper that drops empty declarations
 * and strips and escapes the values. The functions keep no state, so they can be called in any
 * order.
 */
import { escapeHTML } from 'app/_helpers/escapeHTML';
import { filterHTML } from 'lib/storedHTML/filterHTML';
import { isSafeUrl, withScheme } from 'lib/url';
import {
  type Block,
  blocksOf,
  type Column,
  type Design,
  type DisplayMode,
  type LinkAction,
  type Row,
  rowsOf,
  type Values,
} from './design';

export const DEFAULT_FONT = 'arial,helvetica,sans-serif';
export const DEFAULT_WIDTH = '600px';
export const DEFAULT_TEXT_COLOR = '#000000';
export const DEFAULT_LINK_COLOR = '#0000ee';

/** Strips what could end a declaration, a rule or the style element. */
const cssValue = (value: string) => String(value).replace(/[;{}<>]/g, '');

/** A style attribute without the empty declarations. */
function style(declarations: Record<string, string | undefined>) {
  // For example, `{ color: 'red;}', padding: undefined }` becomes 'color:red'.
  const text = Object.entries(declarations)
    .flatMap(([name, value]) => (value ? `${name}:${cssValue(value)}` : []))
    .join(';');
  // Without declarations this is '', so the tag gets no attribute at all. Font names may hold
  // quotes, which would end the attribute if they weren't escaped.
  return text && ` style="${escapeHTML(text)}"`;
}

function link(action: LinkAction | undefined, content: string) {
  const { href, target = '_blank' } = action?.values ?? {};
  // Without a usable address the content is returned bare, so an image or a button still shows but
  // opens nothing.
  if (!href || !isSafeUrl(href)) return content;
  return `<a href="${escapeHTML(withScheme(href))}" target="${escapeHTML(target)}" rel="noopener">${content}</a>`;
}

const font = ({ color, fontSize, lineHeight, fontFamily }: Values) => ({
  color,
  'font-size': fontSize,
  'line-height': lineHeight,
  'font-family': fontFamily?.value,
});

const renderers: Partial<Record<string, (values: Values) => string>> = {
  text: (values) => `<div${style(font(values))}>${filterHTML(values.text ?? '')}</div>`,
  heading(values) {
    // The tag name goes into the markup unescaped, so only h1 to h6 are let through; 'h7' or a
    // missing type gives h1.
    const tag = values.headingType?.match(/^h[1-6]$/)?.[0] ?? 'h1';
    return `<${tag}${style({ margin: '0', ...font(values) })}>${filterHTML(values.text ?? '')}</${tag}>`;
  },
  image({ src, altText = '', action }) {
    if (!src?.url) return '';
    // A width of 300 without a `maxWidth` gives 'width:100%;max-width:300px', so the image shrinks
    // with its column but doesn't grow beyond 300px. A `maxWidth` of '50%' gives
    // 'width:50%;max-width:100%'.
    const look = style({
      width: src.maxWidth ?? (src.width ? '100%' : undefined),
      'max-width': src.width && !src.maxWidth ? `${src.width}px` : '100%',
      border: '0',
      'vertical-align': 'middle',
    });
    return link(action, `<img src="${escapeHTML(src.url)}" alt="${escapeHTML(altText)}"${look}>`);
  },
  button(values) {
    // Later keys win, so the colour comes from `buttonColors` and not from the font values.
    const look = style({
      ...font(values),
      display: 'inline-block',
      padding: values.padding ?? '10px 20px',
      color: values.buttonColors?.color,
      'background-color': values.buttonColors?.backgroundColor,
      'border-radius': values.borderRadius,
    });
    return link(values.href, `<span${look}>${filterHTML(values.text ?? '')}</span>`);
  },
  divider({ border }) {
    // An empty colour leaves '1px solid', which CSS draws in the current text colour.
    const { borderTopWidth = '1px', borderTopStyle = 'solid', borderTopColor = '' } = border ?? {};
    return `<div${style({ 'border-top': `${borderTopWidth} ${borderTopStyle} ${borderTopColor}` })}></div>`;
  },
  // Not filtered: it is the author's own markup, and the app shows exports only in a sandbox.
  html: ({ html = '' }) => html,
};

/** Whether an export would leave blocks out. */
export const hasUnknownBlocks = (design: Design) =>
  blocksOf(design).some(({ type }) => !Object.hasOwn(renderers, type));

/** A block's HTML; empty for an unknown type. */
export function blockHtml({ type, values = {} }: Block) {
  // Types come from stored data. A plain lookup of 'constructor' would find the function inherited
  // from `Object`; `hasOwn` finds only the renderers listed here.
  const content = Object.hasOwn(renderers, type) && renderers[type]?.(values);
  // An image without a URL, for instance, leaves no padded gap, because the wrapper is dropped
  // too.
  if (!content) return '';
  return `<div${style({ padding: values.containerPadding, 'text-align': values.textAlign })}>${content}</div>`;
}

/** A column's share of its row, in percent. */
export function columnWidth({ cells, columns = [] }: Row, index: number) {
  // A missing cell counts as 1, and cells beyond the last column are ignored. Cells [1, 2] give
  // 33.33% and 66.67%.
  const total = columns.reduce((sum, _, other) => sum + (cells?.[other] ?? 1), 0);
  // `Number` removes trailing zeros, so a half is '50%' and not '50.00%'.
  return `${Number(((100 * (cells?.[index] ?? 1)) / total).toFixed(2))}%`;
}

const box = ({ values }: Row | Column) => ({
  padding: values?.padding,
  'background-color': values?.backgroundColor,
});

/** Mail clients need tables for columns. */
function rowHtml(row: Row, contentWidth: string, mode: DisplayMode) {
  const tag = mode === 'email' ? 'td' : 'div';
  const columns = (row.columns ?? [])
    .map((column, index) => {
      const look = style({
        width: columnWidth(row, index),
        'vertical-align': 'top',
        ...box(column),
      });
      return `<${tag} class="column"${look}>${(column.contents ?? []).map(blockHtml).join('')}</${tag}>`;
    })
    .join('');
  // Fills narrow screens, stops at the content width and is centred by the auto margins.
  const size = { width: '100%', 'max-width': contentWidth, margin: '0 auto' };
  // The fixed layout makes the table follow the column widths instead of the content.
  const content =
    mode === 'email'
      ? `<table role="presentation" align="center" cellpadding="0" cellspacing="0"${style({ ...size, 'table-layout': 'fixed' })}><tr>${columns}</tr></table>`
      : `<div${style({ ...size, display: 'flex', 'flex-wrap': 'wrap' })}>${columns}</div>`;
  // The row's background is on the outer element, so it isn't limited to the content width.
  return `<div${style(box(row))}>${content}</div>`;
}

/** The design as a whole HTML document. Equal designs give equal text. */
export function exportDesign(design: Design, mode: DisplayMode) {
  const values = design.body?.values ?? {};
  const { linkColor, linkUnderline = true } = values.linkStyle ?? {};
  // The columns carry inline widths, which beat ordinary rules; only with `!important` can they
  // stack on screens up to 480px.
  const rules = [
    'p{margin:0}',
    'img{max-width:100%}',
    `a{color:${cssValue(linkColor || DEFAULT_LINK_COLOR)};text-decoration:${linkUnderline ? 'underline' : 'none'}}`,
    '.column{box-sizing:border-box}',
    '@media (max-width:480px){.column{display:block;width:100%!important}}',
  ];
  // The colours use `||`, so an empty string also gets the default.
  const body = style({
    display: 'flow-root',
    margin: '0',
    'overflow-wrap': 'break-word',
    color: values.textColor || DEFAULT_TEXT_COLOR,
    'background-color': values.backgroundColor,
    'font-family': values.fontFamily?.value ?? DEFAULT_FONT,
  });
  // Hidden text at the top of the body, which mail clients can show as a preview in the inbox; web
  // exports leave it out.
  const preheader = mode === 'email' && values.preheaderText;
  return [
    '<!doctype html><html><head><meta charset="utf-8">',
    '<meta name="viewport" content="width=device-width,initial-scale=1">',
    `<style>${rules.join('')}</style></head><body${body}>`,
    preheader ? `<div style="display:none">${escapeHTML(preheader)}</div>` : '',
    ...rowsOf(design).map((row) => rowHtml(row, values.contentWidth ?? DEFAULT_WIDTH, mode)),
    '</body></html>',
  ].join('');
}
