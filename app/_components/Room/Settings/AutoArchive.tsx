import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Input } from 'app/_components/FormElements/Input';
import { dayjs } from 'app/_helpers/dayjs';
import { formatDate } from 'app/_helpers/localDate';
import { Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { Hint } from '../Hint';
import type { RoomSectionContext } from '../roomState';
import { defaultOptions, type RoomOptions } from './roomOptions';

/** The local date so many days ago; null if that is beyond what a date can hold. */
function dateBefore(days: number | string) {
  const date = dayjs().subtract(Number(days), 'day');
  return date.isValid() ? formatDate(date, 'M/D/YYYY') : null;
}

/** Sets whether, and after how many days, inactive posts are archived. */
export function AutoArchive({ context: { state, dispatch } }: { context: RoomSectionContext }) {
  const { isActive, daysAfter } = state.options?.autoArchive ?? defaultOptions.autoArchive;
  const change = (value: RoomOptions['autoArchive']) =>
    dispatch({ type: 'setRoomOption', name: 'autoArchive', value });
  const date = dateBefore(daysAfter);
  return (
    <>
      <Checkbox
        inlineLabel
        padded
        label={<Translate id="enable_auto_archive" />}
        checked={isActive}
        onChange={({ target }) => change({ isActive: target.checked, daysAfter })}
      />
      {isActive && (
        <>
          <Sentence>
            <Translate id="automatically_archive" />
            <Days>
              <Input
                type="number"
                value={daysAfter}
                onChange={({ target }) => change({ isActive, daysAfter: target.value })}
              />
            </Days>
            <Translate id="days_of_inactivity" />
          </Sentence>
          {date && (
            <Hint>
              <Translate id="posts_without_activity" extraProps={{ date }} />
            </Hint>
          )}
          <Hint>
            <Translate id="auto_archive_desc" />
          </Hint>
        </>
      )}
    </>
  );
}

const Sentence = styled(T6.withComponent('label'))`
  display: flex;
  flex-wrap: wrap;
  align-items: center;
  gap: 0.5rem;
  margin-bottom: 0.5rem;
`;

const Days = styled.div`
  width: 5rem;
`;
