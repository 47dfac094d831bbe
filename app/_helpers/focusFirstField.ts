/** A select's own input is hidden behind its combobox, and that for files behind a button. */
const FIELD = [
  'input:not([aria-hidden], [hidden])',
  'textarea:not([aria-hidden])',
  '[role=combobox]',
  '[contenteditable=true]',
];
/** On a phone, a button may cover the field. */
const selectors = [FIELD, ['button', '[role=button]']].map((kinds) =>
  kinds.map((kind) => `${kind}:not([inert] *)`).join(),
);

/** The field that an element is, or else the first in it. */
const fieldIn = (element: Element) =>
  selectors
    .map((fields) => (element.matches(fields) ? element : element.querySelector(fields)))
    .find((found) => found instanceof HTMLElement);

/** The field that a complaint about an element means: a group may begin with one that needs nothing. */
export const complainedFieldIn = (element: Element) =>
  ['input:required:invalid', 'input:required']
    .map((kind) => element.querySelector<HTMLElement>(`${kind}:not([inert] *)`))
    .find(Boolean) ?? fieldIn(element);

/** Focuses the first field in an element. As a `ref`, does so when the element appears. */
export const focusFirstField = (element: Element | null | undefined): void => {
  if (element) fieldIn(element)?.focus();
};
