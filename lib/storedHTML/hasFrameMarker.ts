/** Whether the content is a page of its own, which may only be rendered in the sandboxed iframe. */
export const hasFrameMarker = (html: string) => html.includes('<htmlcode>');
