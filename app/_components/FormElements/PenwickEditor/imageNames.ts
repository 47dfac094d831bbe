/** The names of files that were inserted as images. Their local URLs don't tell them. */
export const imageNames = new WeakMap<HTMLImageElement, string>();
