import { usePostContextState } from '../../PostContext/PostContext';
import type { FieldProps } from '../FieldProps';
import { EventsViewerInputViewMode } from './EventsViewerInputViewMode';
import { ViewerInputDefaultViewMode } from './ViewerInputDefaultViewMode';
import type { ViewerInputValue } from './ViewerInputValue';

/** A question that each reader of a post can answer. */
export function ViewerInput({ id, options, savedValue }: FieldProps) {
  const { saved } = usePostContextState();
  if (!saved) return null;
  const ViewMode = saved.type === 'event' ? EventsViewerInputViewMode : ViewerInputDefaultViewMode;
  return (
    <ViewMode
      id={id}
      options={options}
      savedValue={(savedValue ?? {}) as ViewerInputValue}
      postId={saved.id}
      // List queries omit these fields, and most posts have no requirements.
      requirementsMet={saved.requirementsMet !== false}
      prerequisitesCompleted={saved.prerequisitesCompleted !== false}
    />
  );
}
