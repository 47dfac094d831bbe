/** A file's name without characters that turn its direction and so hide its true extension. */
export const plainName = (name: string): string => name.replace(/\p{Bidi_Control}/gu, '');
