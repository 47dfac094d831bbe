import { faCalendarDay } from '@fortawesome/free-solid-svg-icons';
import { formatStoredDay } from 'app/_helpers/storedDay';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';

export function DateFieldViewMode({ label, savedValue }: FieldProps) {
  const date = formatStoredDay(savedValue);
  if (!date) return null;
  return (
    <>
      <ViewLabel>{label.post}</ViewLabel>
      <Row>
        <Icon icon={faCalendarDay} />
        <T6>{date}</T6>
      </Row>
    </>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
`;
