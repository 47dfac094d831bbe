import { lazy } from 'app/_helpers/lazy';
import { Skeleton } from 'lib/components/Skeleton';
import { Suspense } from 'react';
import { usePostContextState } from '../../PostContext/PostContext';
import { savedValue as fieldValue } from '../../PostContext/savedValue';
import { PostMode } from '../../PostContext/types';
import { ValidationWrapper } from '../../PostFormFields/ValidationWrapper';
import type { FieldProps } from '../FieldProps';
import { asEventDatetime } from './EventDatetimeValue';
import { EventDatetimeViewMode } from './EventDatetimeViewMode';

const EventDatetimeAddEditMode = lazy(() => import('./EventDatetimeAddEditMode'));

/** The time of an event. */
export function EventDatetime({ name, savedValue, onChange, showReminders = true }: FieldProps) {
  const { mode, saved, preFilledPost } = usePostContextState();
  if (mode === PostMode.view) {
    const event = asEventDatetime(savedValue);
    return event && <EventDatetimeViewMode savedValue={event} postId={saved?.id} />;
  }
  const value = savedValue ?? fieldValue(preFilledPost, 'event_datetime');
  return (
    <ValidationWrapper inputName={name}>
      <Suspense fallback={<Skeleton width="100%" height={showReminders ? '38rem' : '22rem'} />}>
        <EventDatetimeAddEditMode
          savedValue={asEventDatetime(value)}
          {...{ onChange, showReminders, mode }}
        />
      </Suspense>
    </ValidationWrapper>
  );
}
