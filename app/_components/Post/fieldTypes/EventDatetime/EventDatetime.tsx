import { usePostContextState } from '../../PostContext/PostContext';
import type { FieldProps } from '../FieldProps';
import { asEventDatetime } from './EventDatetimeValue';
import { EventDatetimeViewMode } from './EventDatetimeViewMode';

/** The time of an event. */
export function EventDatetime({ savedValue }: Pick<FieldProps, 'savedValue'>) {
  const { saved } = usePostContextState();
  const event = asEventDatetime(savedValue);
  return event && <EventDatetimeViewMode savedValue={event} postId={saved?.id} />;
}
