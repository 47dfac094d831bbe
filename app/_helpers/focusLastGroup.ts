/** Takes the focus to the first input of the group that has just been added at the end. */
export function focusLastGroup(container: HTMLElement | null, options?: FocusOptions) {
  // Text fields have hidden ones, which draw their borders.
  const groups = container?.querySelectorAll('fieldset:not([aria-hidden])') ?? [];
  [...groups].at(-1)?.querySelector('input')?.focus(options);
}
