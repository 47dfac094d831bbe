/** The ids by which other posts name this one. They say nothing to its readers. */
export const AltPostId = () => null;
