import { faSave } from '@fortawesome/free-regular-svg-icons';
import { Container } from 'app/_components/FormElements/Container';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSetCustomHelpDeskDashboardFields } from 'app/vantor/hooks/dashboards/mutations/useSetCustomHelpDeskDashboardFields';
import {
  DEFAULT_HELP_DESK_FIELDS,
  type HelpDeskFieldSettings,
} from 'app/vantor/hooks/dashboards/query/helpDeskFieldSettings';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useState } from 'react';
import { useHelpDeskContext } from '../HelpDeskContext';
import { CustomFieldsMapAutocomplete } from './CustomFieldsMapAutocomplete';

interface EditModeProps {
  settings: HelpDeskFieldSettings;
  onDone: () => void;
}

/** Chooses and orders the fields that the help desk counts. A save sends the fields on screen. */
export default function CustomFieldsMapsEditMode({ settings, onDone }: EditModeProps) {
  const { roomId, daysBack, customMaps } = useHelpDeskContext();
  const { translate } = useTranslation();
  const { enqueueMessageOf } = useErrorSnackbar();
  const { setCustomHelpDeskDashboardFields, loading } = useSetCustomHelpDeskDashboardFields({
    roomId,
    daysBack,
  });
  const [fields, setFields] = useState(() =>
    (customMaps?.map(({ fieldName }) => fieldName) ?? DEFAULT_HELP_DESK_FIELDS).flatMap(
      (name) => settings.customHelpDeskDashboardFieldsMap.get(name) ?? [],
    ),
  );

  const save = () => {
    if (loading) return;
    const customHelpDeskDashboardFields = fields.map(({ name }) => name);
    setCustomHelpDeskDashboardFields({ customHelpDeskDashboardFields }).then(
      (isSaved) => isSaved && onDone(),
      (error: Error) => {
        markHandled(error);
        enqueueMessageOf(error);
      },
    );
  };
  return (
    <Container padded>
      <CustomFieldsMapAutocomplete
        availableOptions={settings.availableOptions}
        value={fields}
        onChange={setFields}
      />
      <Actions>
        <Button tertiary center width="auto" text={<Translate id="cancel" />} onClick={onDone} />
        <Button width="auto" rightIcon={faSave} text={<Translate id="save" />} onClick={save} />
      </Actions>
      {loading && <SavingToast message={translate('help_desk_fields_saving')} />}
    </Container>
  );
}

const Actions = styled.div`
  display: flex;
  justify-content: flex-end;
  gap: 0.5rem;
  margin-top: 0.5rem;
  > button {
    padding-left: 0.75rem;
  }
`;
