/** The chat header's fixed height in pixels. */
export const HEADER_HEIGHT = 48;
