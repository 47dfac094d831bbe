const NO_BREAK_SPACE = /\u00a0/g;

/**
 * CSS declarations as plain text, without the tags, entities and non-breaking spaces that a
 * rich-text field may have left. The parsed document is never attached and runs no scripts.
 */
export function declarationsOf(customCSS = '') {
  if (!/[<&\u00a0]/.test(customCSS)) return customCSS.trim();
  const { documentElement } = new DOMParser().parseFromString(customCSS, 'text/html');
  return (documentElement.textContent ?? '').replace(NO_BREAK_SPACE, ' ').trim();
}
