/** Focuses the first field in an element. A select's own input is hidden behind its combobox. */
export const focusFirstField = (element: Element | null | undefined) =>
  element?.querySelector<HTMLElement>('input:not([aria-hidden]), [role=combobox]')?.focus();
