const TAKERS = [
  'input',
  'textarea',
  'select',
  'audio',
  'video',
  '[contenteditable]:not([contenteditable="false"])',
  ...[
    'combobox',
    'grid',
    'listbox',
    'menu',
    'radiogroup',
    'separator',
    'slider',
    'spinbutton',
    'tablist',
    'textbox',
    'tree',
  ].map((role) => `[role="${role}"]`),
].join();

/** Whether the left and right arrow keys already mean something where the focus is. */
export const usesArrowKeys = (element: Element) => element.closest(TAKERS) !== null;
