import { withEditor } from '../withEditor';
import { MentionViewMode } from './MentionViewMode';

/** Members and groups, such as a task's assignees. */
export const Mention = withEditor(MentionViewMode, () => import('./MentionAddEditMode'));
