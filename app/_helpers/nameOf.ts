const MAX_LENGTH = 80;

/** What a screen reader calls an element, unless that is too long to name anything. */
export function nameOf(element: Element | null | undefined): string | undefined {
  if (!(element instanceof HTMLElement) || element === document.body) return undefined;
  const labels = element.getAttribute('aria-labelledby')?.split(' ') ?? [];
  const name = (labels.length ? labels.map((id) => document.getElementById(id)) : [element])
    .map((label) => label?.ariaLabel || label?.title || label?.textContent.trim())
    .join(' ');
  return name.length < MAX_LENGTH ? name : undefined;
}
