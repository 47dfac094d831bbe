import { faCalendarDay } from '@fortawesome/free-solid-svg-icons';
import { useFormatTimestamp } from 'app/_helpers/hooks/useFormatTimestamp';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { ViewLabel } from '../../PostFormFields/ViewLabel';
import type { FieldProps } from '../FieldProps';

const DATE_FORMAT = 'MM/DD/YYYY';

/** The stored day, in the local time zone. */
export function DateFieldViewMode({ label, savedValue }: FieldProps) {
  const date = useFormatTimestamp(Number(savedValue), DATE_FORMAT);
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
