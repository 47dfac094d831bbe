import { BareDatePicker } from 'app/_components/FormElements/DateTime/DatePicker';
import { dayjs } from 'app/_helpers/dayjs';
import { useTranslate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { styled } from 'lib/styling';
import { MONTH_FORMAT, useAnalyticsContext } from './AnalyticsContext';

/** The month field in the page's header. It reports only complete, valid months. */
export function DatePicker() {
  const { date, onSetDate } = useAnalyticsContext();
  const isMobile = useDrawerContext()?.isMobile;
  return (
    <Corner style={{ right: isMobile ? '0.5rem' : '6.25rem' }}>
      <BareDatePicker
        monthsOnly
        aria-label={useTranslate({ id: 'month' })}
        format={MONTH_FORMAT}
        value={date}
        onChange={(month) => onSetDate(dayjs(month).format(MONTH_FORMAT))}
      />
    </Corner>
  );
}

const Corner = styled.div`
  position: absolute;
  top: 2.375rem;
  width: 9rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
