/** The `response` of a member who has not answered. */
export const NO_RESPONSE = 'No Response';

/** Filters of the statistics that are not answers. */
export const ALL_OPTION = { value: 'all', label: 'All' };
export const CHECKED_IN_OPTION = { value: 'checked_in', label: 'Checked In' };
export const NO_RESPONSE_OPTION = { value: 'no_response', label: NO_RESPONSE };
