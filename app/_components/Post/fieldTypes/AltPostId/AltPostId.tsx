import { withEditor } from '../withEditor';

/** Alternative ids that other posts use to refer to this one. Not shown to readers. */
export const AltPostId = withEditor(
  () => null,
  () => import('./AltPostIdAddEditMode'),
  '7rem',
);
