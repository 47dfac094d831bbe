/**
 * Writes a small PDF by hand, without a library. The lines are cut into pages, each page becomes a
 * page object and a content stream, and the finished list of objects is numbered by position and
 * joined with its offset table. Long lines are not wrapped, so callers have to break them.
 */
const PAGE = { width: 595, height: 842, margin: 64, lines: 44 };
const HEADING_SIZE = 20;
const TEXT_SIZE = 11;
const LEADING = 16;

/** A plain document: a heading, then lines of text over as many pages as it takes. */
export function pdfOf(heading: string, lines: string[]): Buffer {
  // No lines still give one page, and 45 lines give two.
  const pages = Array.from({ length: Math.ceil(lines.length / PAGE.lines) || 1 }, (_, page) =>
    lines.slice(page * PAGE.lines, (page + 1) * PAGE.lines),
  );
  // Objects 1 to 3 are the catalog, the page list and the font. Each page then takes two numbers:
  // 4 and 5, 6 and 7.
  const first = 4;
  const kids = pages.map((_, page) => `${first + page * 2} 0 R`).join(' ');
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    `<< /Type /Pages /Count ${pages.length} /Kids [${kids}] >>`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
    ...pages.flatMap((text, page) => {
      const content = pageContent(page ? '' : heading, text);
      return [
        `<< /Type /Page /Parent 2 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${first + page * 2 + 1} 0 R /Resources << /Font << /F1 3 0 R >> >> >>`,
        `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
      ];
    }),
  ];
  return assembled(objects);
}

function pageContent(heading: string, lines: string[]): string {
  const top = PAGE.height - PAGE.margin;
  return [
    `BT /F1 ${HEADING_SIZE} Tf ${PAGE.margin} ${top} Td (${escaped(heading)}) Tj ET`,
    `BT /F1 ${TEXT_SIZE} Tf ${LEADING} TL ${PAGE.margin} ${top - 2 * LEADING} Td`,
    ...lines.map((line) => `(${escaped(line)}) Tj T*`),
    'ET',
  ].join('\n');
}

/**
 * Parentheses delimit PDF strings and the backslash escapes, so all three need a backslash.
 */
const escaped = (text: string) => text.replace(/[\\()]/g, '\\$&');

/** A PDF ends with a cross-reference table of each object's byte offset. */
function assembled(objects: string[]): Buffer {
  let file = '%PDF-1.4\n';
  const starts = objects.map((object, index) => {
    const start = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    return start;
  });
  const table = starts.map((start) => `${String(start).padStart(10, '0')} 00000 n \n`).join('');
  const size = objects.length + 1;
  // The length is read before this text is appended, so it is the offset of the xref keyword.
  file += `xref\n0 ${size}\n0000000000 65535 f \n${table}trailer\n<< /Size ${size} /Root 1 0 R >>\nstartxref\n${file.length}\n%%EOF\n`;
  // Latin-1 writes one byte per string unit, which keeps the offsets and stream lengths counted
  // above correct.
  return Buffer.from(file, 'latin1');
}
