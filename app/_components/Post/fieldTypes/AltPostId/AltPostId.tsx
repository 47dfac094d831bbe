/** Alternative ids that other posts use to refer to this one. Not shown to readers. */
export const AltPostId = () => null;
