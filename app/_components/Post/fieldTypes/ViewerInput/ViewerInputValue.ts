/** What a post asks its readers, as far as its writer decides it, and what the reader has answered. */
export interface ViewerInputValue {
  /** The reader's own answer. */
  viewer_input?: unknown;
  /** How many may attend an event; empty for no limit. */
  max_responses?: number | string | null;
  total_attending?: number;
}
