/** Stored text refers to an uploaded image as `<img src="INLINE_IMAGE:<attachment id>" …>`. */
export const placeholderOf = (id: number) => `INLINE_IMAGE:${id}`;

/** The attachment ids that a stored text refers to, each once, in order of appearance. */
export const placeholderIds = (html: string) => [
  ...new Set([...html.matchAll(/INLINE_IMAGE:(\d+)/g)].map(([, id]) => Number(id))),
];

/** Removes every copy of an attachment's image: one left behind would render as a broken image. */
export const removePlaceholderImages = (html: string, id: number) =>
  html.replace(new RegExp(`<img src="${placeholderOf(id)}"(?:"[^"]*"|[^">])*>`, 'gi'), '');
