/** Titles are stored with references such as "&amp;"; this is how they read. The result is plain text. */
export function decodeHTML(text: string): string {
  if (!text.includes('&')) return text;
  // Nothing inside a text area is ever an element, so no markup in the text comes alive.
  const area = document.createElement('textarea');
  area.innerHTML = text;
  return area.textContent;
}
