import { faPencil } from '@fortawesome/free-solid-svg-icons';
import { Select } from 'app/_components/FormElements/Select';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import { ReportType } from 'app/vantor/hooks/analytics/query/useAppAnalytics';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useAppAnalyticsContext } from './AppAnalyticsContext';

/** Chooses the period. A custom range only takes effect once its dates are confirmed. */
export function AnalyticsTypePicker() {
  const { translate } = useTranslation();
  const { openModal } = useModal();
  const { period, setPeriod } = useAppAnalyticsContext();
  const { reportType, fromDate, toDate } = period;

  const chooseDates = () =>
    openModal(
      ModalType.dateRange,
      {},
      {
        fromDate,
        toDate,
        onConfirm: (from, to) =>
          setPeriod({ reportType: ReportType.date, fromDate: from, toDate: to }),
      },
    );
  const choose = (type: ReportType) =>
    type === ReportType.date ? chooseDates() : setPeriod({ ...period, reportType: type });

  return (
    <Row>
      <Select
        aria-label={translate('period')}
        options={[
          { value: ReportType.week, label: translate('last_seven_days') },
          { value: ReportType.month, label: translate('last_thirty_days') },
          { value: ReportType.date, label: translate('custom_range') },
        ]}
        value={reportType}
        onChange={({ target }) => choose(target.value as ReportType)}
      />
      {reportType === ReportType.date && (
        <Button
          secondary
          width="2.5rem"
          leftIcon={faPencil}
          title={translate('edit_custom_range')}
          onClick={chooseDates}
        />
      )}
    </Row>
  );
}

const Row = styled.div`
  display: flex;
  align-items: center;
  align-self: flex-end;
  gap: 0.5rem;
  min-width: 12rem;
`;
