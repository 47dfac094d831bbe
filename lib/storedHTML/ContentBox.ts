/*
 * Styles stored rich text with colours taken from the theme at render time. Selectors that start
 * with `:is` need the leading `&`, or they would match the box itself instead of its descendants.
 * The order and weight of the rules matter: the heading rule with `* +` must follow the one that
 * resets the margins, as both weigh the same. The gap between blocks wins over the later `margin:
 * 0` of lists, quotes, `pre` and tables because `:is` takes the weight of its heaviest entry, the
 * class `.pasted-cleaned`. `TINT` follows the text colour, so it needs no theme.
 */
import styled from '@emotion/styled';
import { pickContrasting, TEXT_CONTRAST } from 'lib/theme/contrast';
import { brandTextColor, readableOn } from 'lib/theme/readableOn';
import { neutral, themeOf } from 'lib/theme/themed';

/** Code block background: shade 300, or 200 if text lacks contrast on it (dark theme). */
const codeBackground = (props: Parameters<typeof themeOf>[0]) => {
  // Shade 600 stands for the text in the contrast test. The candidates are in order of preference,
  // so swapping them would change the background in themes where both are readable.
  const { neutral: shades } = themeOf(props).color;
  return pickContrasting([shades[300], shades[200]], shades[600], TEXT_CONTRAST);
};

/**
 * Takes the brand first and returns a function of the props, which is the form that the styled
 * template calls with the theme. It measures against `codeBackground` rather than a fixed shade,
 * so highlighted code stays matched to its block when that choice changes.
 */
const codeColor =
  (brand: 'primary' | 'derivedSecondary') => (props: Parameters<typeof themeOf>[0]) =>
    readableOn(codeBackground(props), themeOf(props).color[brand]);

/** A translucent highlight that works on any author-chosen background. */
const TINT = 'color-mix(in srgb, currentColor 10%, transparent)';

/** Includes `figure` because readers see each table in one. */
const BLOCKS = 'p, ul, ol, blockquote, pre, table, figure, .pasted-cleaned';

/**
 * Rich text styles, shared by the reader and the editor. `contain: paint` keeps the content inside
 * the box, whatever inline styles and class names it has.
 */
export const ContentBox = styled.div`
  contain: paint;
  overflow: auto hidden;
  padding: 0.125rem 0;
  line-height: 1.5;
  overflow-wrap: anywhere;

  & :is(${BLOCKS}) + :is(${BLOCKS}) {
    margin-top: 0.5rem;
  }
  & :is(h1, h2, h3, h4, h5, h6) {
    margin: 0 0 0.25rem;
    line-height: 1.25;
  }
  * + :is(h1, h2, h3, h4, h5, h6) {
    margin-top: 1rem;
  }
  h1 {
    font-size: 1.5em;
  }
  h2 {
    font-size: 1.3em;
  }
  h3 {
    font-size: 1.15em;
  }
  & :is(h4, h5, h6) {
    font-size: 1em;
  }

  & :is(ul, ol) {
    margin: 0;
    padding-left: 1.5rem;
    list-style-position: outside;
  }
  /* Browsers would count the lists around the content, such as that of the comments. */
  ul {
    list-style-type: disc;
  }
  & :is(ul, ol) ul {
    list-style-type: circle;
  }
  & :is(ul, ol) :is(ul, ol) ul {
    list-style-type: square;
  }
  blockquote {
    margin: 0;
    padding-left: 0.75rem;
    border-left: 0.1875rem solid ${neutral(300)};
    color: ${neutral(500)};
  }
  hr {
    margin: 1rem 0;
    border: 0;
    border-top: 1px solid ${neutral(300)};
  }

  a {
    color: ${brandTextColor('primary')};
  }
  a.fr-primary {
    color: ${brandTextColor('primary')} !important;
  }
  a.fr-strong {
    font-weight: bold;
  }
  a.fr-no-underline {
    text-decoration: none;
  }

  & :is(code, pre) {
    font-family: 'Source Code Pro', monospace;
    font-size: 0.9em;
  }
  code {
    padding: 0.125em 0.25em;
    border-radius: 0.25rem;
    background: ${TINT};
  }
  pre {
    margin: 0;
    padding: 0.8125rem;
    border-radius: 0.375rem;
    background: ${codeBackground};
    code {
      padding: 0;
      background: none;
      font-size: inherit;
    }
  }
  & :is(.hljs-keyword, .hljs-built_in, .hljs-name, .hljs-selector-tag) {
    color: ${codeColor('primary')};
    font-weight: bold;
  }
  & :is(.hljs-string, .hljs-number, .hljs-literal, .hljs-regexp) {
    color: ${codeColor('derivedSecondary')};
  }
  .hljs-comment {
    font-style: italic;
  }

  table {
    margin: 0;
    border-collapse: collapse;
    overflow-wrap: normal;
  }
  & :is(td, th) {
    min-width: 0;
    padding: 0.25rem 0.5rem;
    border: 1px solid ${neutral(400)};
  }
  th {
    background: ${TINT};
    text-align: start;
  }
  table[border='0'] :is(td, th) {
    border: 0;
  }

  img {
    max-width: 100%;
    vertical-align: middle;
  }
  .fr-dii {
    margin-left: 0;
    margin-right: 0;
  }
  .fr-dib {
    display: block;
    margin: 0.25rem auto;
    &.fr-fil {
      margin-left: 0;
    }
    &.fr-fir {
      margin-right: 0;
    }
  }
  .fr-dii.fr-fil {
    float: left;
  }
  .fr-dii.fr-fir {
    float: right;
  }
`;
