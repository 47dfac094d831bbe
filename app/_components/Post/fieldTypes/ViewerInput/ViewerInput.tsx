/*
 * Shows either the author's settings or the reader's answer, depending on the post's mode. In
 * every mode but view, the settings are edited inside a validation wrapper. In view mode, the type
 * of the saved post picks the event's control or the plain one, and both take the same props. A
 * component supplied through context is rendered beneath the answer with the same options.
 */
import { use } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
import { PostMode } from '../../PostContext/types';
import { ValidationWrapper } from '../../PostFormFields/ValidationWrapper';
import type { FieldProps } from '../FieldProps';
import { DashboardSlot } from './DashboardSlot';
import { EventsViewerInputViewMode } from './EventsViewerInputViewMode';
import { ViewerInputAddEditMode } from './ViewerInputAddEditMode';
import { ViewerInputDefaultViewMode } from './ViewerInputDefaultViewMode';
import { asViewerInput } from './ViewerInputValue';

/** A question that each reader of a post can answer. */
export function ViewerInput({ id, name, options, savedValue, onChange, padded }: FieldProps) {
  const { mode, saved } = usePostContextState();
  // The context defaults to null, so nothing follows the answer unless a provider above supplies a
  // component.
  const Dashboard = use(DashboardSlot);
  if (mode !== PostMode.view) {
    return (
      <ValidationWrapper inputName={name}>
        <ViewerInputAddEditMode
          {...{ options, onChange, padded }}
          value={asViewerInput(savedValue)}
        />
      </ValidationWrapper>
    );
  }
  // An answer is sent to the id of a saved post, so there is nothing to show before one exists.
  if (!saved) return null;
  const ViewMode = saved.type === 'event' ? EventsViewerInputViewMode : ViewerInputDefaultViewMode;
  return (
    <>
      <ViewMode
        id={id}
        options={options}
        savedValue={asViewerInput(savedValue)}
        postId={saved.id}
        // List queries omit these fields, and most posts have no requirements.
        requirementsMet={saved.requirementsMet !== false}
        prerequisitesCompleted={saved.prerequisitesCompleted !== false}
      />
      {Dashboard && <Dashboard options={options} />}
    </>
  );
}
