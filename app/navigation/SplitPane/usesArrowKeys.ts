const ARROW_KEY_CONTROLS = [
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

/** Whether the element is in a control that handles the left and right arrow keys itself. */
export const usesArrowKeys = (element: Element) => element.closest(ARROW_KEY_CONTROLS) !== null;
