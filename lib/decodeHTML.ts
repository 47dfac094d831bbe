/** Decodes HTML entities such as "&amp;", which stored titles contain, to plain text. */
export function decodeHTML(text: string): string {
  if (!text.includes('&')) return text;
  // A textarea's content is never parsed into elements, so markup in the text can't execute.
  const area = document.createElement('textarea');
  area.innerHTML = text;
  return area.textContent;
}
