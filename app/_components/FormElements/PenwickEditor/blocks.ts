/** Elements that begin and end a line. */
export const BLOCKS =
  'p, div, h1, h2, h3, h4, h5, h6, blockquote, pre, ul, ol, li, table, caption, colgroup, col, thead, tbody, tfoot, tr, td, th, hr';
