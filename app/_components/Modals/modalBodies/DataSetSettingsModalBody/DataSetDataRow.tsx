import { faTrashCan, faXmark } from '@fortawesome/free-solid-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useRemoveDataSetValue } from 'app/vantor/hooks/forms/mutations/useRemoveDataSetValue';
import { useDataSetData } from 'app/vantor/hooks/forms/query/useDataSetData';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { Icon } from 'lib/components/Icon';
import { styled, T6, T7 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { optionPairs } from './optionPairs';

interface DataSetDataRowProps {
  dataSetData: SearchEntity;
  dataSetId: number;
  /** Takes the entry off the list. */
  onCancel: () => void;
}

/** The number in "data-12". */
const entryIdOf = ({ typeSpecificProps }: SearchEntity) =>
  Number.parseInt(String(typeSpecificProps?.id).split('-')[1] ?? '', 10);

/** One entry of a data set, which can be removed from it. */
export function DataSetDataRow({ dataSetData, dataSetId, onCancel }: DataSetDataRowProps) {
  const { translate } = useTranslation();
  const { data: entry, error, refetch } = useDataSetData({ dataSetDataId: entryIdOf(dataSetData) });
  const { removeDataSetValue } = useRemoveDataSetValue({ dataSetId });
  const { openModal } = useModal();
  if (!entry) return error && <LoadFailure error={error} onRetry={refetch} />;

  const { value, name } = entry;
  const remove = async () => {
    const { data } = await removeDataSetValue({ value });
    if (data?.removeDataSetValue === true) onCancel();
  };
  const askToRemove = () =>
    openModal(
      ModalType.confirmAction,
      { title: translate('confirm_title') },
      { message: translate('data_set_remove_question', { name, value }), confirmAction: remove },
    );
  const options = optionPairs(entry.options);
  return (
    <Row role="group" aria-label={name}>
      <Details>
        <Labelled label={translate('data_set_value')} text={value} />
        <Labelled label={translate('record_name')} text={name} />
        {options.length > 0 && (
          <Container label={translate('data_set_options')}>
            {options.map((option, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and the list is fixed
              <Labelled key={index} label={option.name} text={option.value} />
            ))}
          </Container>
        )}
      </Details>
      <Icon icon={faTrashCan} title={translate('delete')} onClick={askToRemove} />
      <Icon icon={faXmark} title={translate('close')} onClick={onCancel} />
    </Row>
  );
}

const Labelled = ({ label, text }: { label: string; text: string }) => (
  <Line>
    <Caption>{label}</Caption>
    <T6>{text}</T6>
  </Line>
);

const Row = styled.div`
  display: flex;
  align-items: flex-start;
  padding: 0.5rem 0 0.5rem 0.5rem;
  border-radius: 0.375rem;
  background: ${neutral(50)};
  color: ${neutral(700)};
`;

const Details = styled.div`
  display: grid;
  flex: 1;
  gap: 0.25rem;
  min-width: 0;
`;

const Line = styled.div`
  display: grid;
  overflow-wrap: anywhere;
`;

const Caption = styled(T7)`
  color: ${neutral(500)};
`;
