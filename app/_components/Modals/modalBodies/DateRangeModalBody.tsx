/*
 * Lets a member pick a first and a last day and hands both to onConfirm as text before closing.
 * The fields appear in steps: the end is asked for once there is a start, and the button once
 * there are both. Start and end are held as dayjs objects, null when empty, and are turned into
 * text only on submit.
 */
import { DatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import { type DateValue, toDayjs } from 'app/_components/FormElements/DateTime/days';
import { dayjs } from 'app/_helpers/dayjs';
import { Translate } from 'app/_translate';
import { styled, T4 } from 'lib/styling';
import { type SyntheticEvent, useState } from 'react';
import { useDialogTitleId } from '../DialogTitleId';
import { Action, Actions } from './actions';

const DAY = 'YYYY-MM-DD';

interface DateRangeProps {
  /** Gets both days as "YYYY-MM-DD". */
  onConfirm: (from: string, to: string) => void;
  fromDate?: DateValue;
  toDate?: DateValue;
  closeModal: () => void;
}

/** Asks for a range of days up to today. */
export default function DateRangeModalBody({
  onConfirm,
  fromDate,
  toDate,
  closeModal,
}: DateRangeProps) {
  const [start, setStart] = useState(() => toDayjs(fromDate));
  const [end, setEnd] = useState(() => toDayjs(toDate));
  // Today is the last day on offer and stands in for a missing start in the check below. With a
  // start of 7 May and an end of 6 May the end becomes null during the render; React then renders
  // again at once, and the empty end keeps the check from looping.
  const today = dayjs();
  // Whole days are compared: a range may be a single day.
  if (end && (start ?? today).isAfter(end, 'day')) setEnd(null);

  const submit = (event: SyntheticEvent) => {
    event.preventDefault();
    // Enter in a field can submit a form that shows no button, so both days are checked here too.
    if (!start || !end) return;
    onConfirm(start.format(DAY), end.format(DAY));
    closeModal();
  };

  return (
    <Form onSubmit={submit}>
      <Heading id={useDialogTitleId()}>
        <Translate id="edit_custom_range" />
      </Heading>
      <DatePicker
        padded
        label={<Translate id="start_date" />}
        value={start}
        disableAfter={today}
        onChange={(date) => setStart(dayjs(date))}
      />
      {start && (
        <DatePicker
          padded
          label={<Translate id="end_date" />}
          value={end}
          disableBefore={start}
          disableAfter={today}
          onChange={(date) => setEnd(dayjs(date))}
        />
      )}
      {start && end && (
        <Footer>
          <Action text={<Translate id="submit" />} />
        </Footer>
      )}
    </Form>
  );
}

const Form = styled.form`
  display: flex;
  flex-direction: column;
  width: 20rem;
  max-width: 100%;
  min-height: 15rem;
`;

const Heading = styled(T4.withComponent('h2'))`
  margin: 0 0 1rem;
  text-align: center;
`;

const Footer = styled(Actions)`
  margin-top: auto;
`;
