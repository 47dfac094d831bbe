import { lazy } from 'app/_helpers/lazy';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense, useEffect, useEffectEvent } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
import { savedValue as fieldValue } from '../../PostContext/savedValue';
import { PostMode } from '../../PostContext/types';
import { ValidationWrapper } from '../../PostFormFields/ValidationWrapper';
import type { FieldProps } from '../FieldProps';
import { asEventDatetime } from './EventDatetimeValue';
import { EventDatetimeViewMode } from './EventDatetimeViewMode';

const EventDatetimeAddEditMode = lazy(() => import('./EventDatetimeAddEditMode'));

/** The time of an event. */
export function EventDatetime(props: FieldProps) {
  const { mode, saved } = usePostContextState();
  const event = asEventDatetime(props.savedValue);
  if (mode !== PostMode.view) return <EventEditor {...props} />;
  return event && <EventDatetimeViewMode savedValue={event} postId={saved?.id} />;
}

function EventEditor({ showReminders = true, ...field }: FieldProps) {
  const { name, savedValue, onChange, onPreset, required } = field;
  const { mode, preFilledPost, state } = usePostContextState();
  // The calendar doesn't know what the form calls its field.
  const given = fieldValue(preFilledPost, 'event_datetime');
  // Null is also what is left of a date that its author has emptied.
  const isOpen = savedValue === null && !state.content?.form?.[name];
  const value = isOpen ? given : savedValue;
  const isPreset = isOpen && given !== null;
  const preset = useEffectEvent(() => onPreset?.(given));
  useEffect(() => {
    if (isPreset) preset();
  }, [isPreset]);
  return (
    <ValidationWrapper inputName={name}>
      <Suspense fallback={<Skeleton width="100%" height={showReminders ? '38rem' : '22rem'} />}>
        <EventDatetimeAddEditMode
          savedValue={asEventDatetime(value)}
          {...{ onChange, required, showReminders, mode }}
        />
      </Suspense>
    </ValidationWrapper>
  );
}
