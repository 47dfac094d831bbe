/** A viewer input's value: the author's settings and the current reader's answer. */
export interface ViewerInputValue {
  /** The reader's own answer. */
  viewer_input?: unknown;
  /** How many may attend an event; empty for no limit. */
  max_responses?: number | string | null;
  require_approval?: boolean;
  total_attending?: number;
}

/** What the author has set. A setting that is missing is one that is empty. */
export function settingsOf(value: unknown) {
  const { max_responses, require_approval } = asViewerInput(value);
  return { capacity: String(max_responses ?? ''), needsApproval: Boolean(require_approval) };
}

export const asViewerInput = (value: unknown) => (value ?? {}) as ViewerInputValue;
