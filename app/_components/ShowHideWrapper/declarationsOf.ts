const NO_BREAK_SPACE = /\u00a0/g;

/**
 * Style declarations in plain text. A rich-text field may have left tags and character references in
 * them, and blanks that style sheets don't take for blanks. The parsed document is never shown and runs nothing.
 */
export function declarationsOf(customCSS = '') {
  if (!/[<&\u00a0]/.test(customCSS)) return customCSS.trim();
  const { documentElement } = new DOMParser().parseFromString(customCSS, 'text/html');
  return (documentElement.textContent ?? '').replace(NO_BREAK_SPACE, ' ').trim();
}
