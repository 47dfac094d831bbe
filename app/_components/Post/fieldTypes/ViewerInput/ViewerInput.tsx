import { usePostContextState } from '../../PostContext/PostContext';
import type { FieldProps } from '../FieldProps';
import { EventsViewerInputViewMode } from './EventsViewerInputViewMode';
import { ViewerInputDefaultViewMode } from './ViewerInputDefaultViewMode';
import type { ViewerInputValue } from './ViewerInputValue';

/** What a post asks each of its readers. */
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
      // A list doesn't tell, and most posts require nothing.
      requirementsMet={saved.requirementsMet !== false}
      prerequisitesCompleted={saved.prerequisitesCompleted !== false}
    />
  );
}
