/** A viewer input's value: the author's settings and the current reader's answer. */
export interface ViewerInputValue {
  /** The reader's own answer. */
  viewer_input?: unknown;
  /** How many may attend an event; empty for no limit. */
  max_responses?: number | string | null;
  require_approval?: boolean;
  total_attending?: number;
}

export const asViewerInput = (value: unknown) => (value ?? {}) as ViewerInputValue;
