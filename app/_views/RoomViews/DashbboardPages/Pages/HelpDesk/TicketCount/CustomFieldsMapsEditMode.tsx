import { faSave } from '@fortawesome/free-regular-svg-icons';
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Container } from 'app/_components/FormElements/Container';
import { SavingToast } from 'app/_components/ToastNotifications/SavingToast';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSetCustomHelpDeskDashboardFields } from 'app/vantor/hooks/dashboards/mutations/useSetCustomHelpDeskDashboardFields';
import {
  chosenHelpDeskFields,
  DEFAULT_HELP_DESK_FIELDS,
  type HelpDeskFieldSettings,
} from 'app/vantor/hooks/dashboards/query/helpDeskFieldSettings';
import { useRefreshRoom } from 'app/vantor/hooks/rooms/query/useRefreshRoom';
import { markHandled } from 'app/vantor/hooks/shared/mutationFailures';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useMemo } from 'react';
import { useHelpDeskContext } from '../HelpDeskContext';
import { CustomFieldsMapAutocomplete } from './CustomFieldsMapAutocomplete';

interface EditModeProps {
  settings: HelpDeskFieldSettings;
  onDone: () => void;
}

/** Chooses and orders the fields that the help desk counts. */
export default function CustomFieldsMapsEditMode({ settings, onDone }: EditModeProps) {
  const { roomId, daysBack, customMaps } = useHelpDeskContext();
  const { translate } = useTranslation();
  const { enqueueMessageOf } = useErrorSnackbar();
  const { setCustomHelpDeskDashboardFields } = useSetCustomHelpDeskDashboardFields({
    roomId,
    daysBack,
  });
  const refreshRoom = useRefreshRoom(roomId);
  const { availableOptions } = settings;
  /** The server refuses a field that no form has any more. */
  const chosenOf = (names = DEFAULT_HELP_DESK_FIELDS) => ({
    names: names.filter((name) => availableOptions.some((field) => field.name === name)),
  });
  const { fields, edit, save, isSaving } = useEditedRecord(
    chosenOf(customMaps?.map(({ fieldName }) => fieldName)),
    {
      name: `help desk fields of room ${roomId}`,
      refresh: async () => {
        const room = await refreshRoom();
        return room && chosenOf(chosenHelpDeskFields(room));
      },
    },
  );

  // Stable, since the cards are being dragged.
  const chosen = useMemo(
    () =>
      fields.names.flatMap((name) => availableOptions.find((field) => field.name === name) ?? []),
    [fields.names, availableOptions],
  );

  const saveAndClose = () =>
    save((_changes, { names }) =>
      setCustomHelpDeskDashboardFields({ customHelpDeskDashboardFields: names }),
    ).then(
      (isSaved) => isSaved && onDone(),
      (error: Error) => {
        markHandled(error);
        enqueueMessageOf(error);
      },
    );
  return (
    <Container padded>
      <CustomFieldsMapAutocomplete
        availableOptions={availableOptions}
        value={chosen}
        onChange={(next) => edit({ names: next.map(({ name }) => name) })}
      />
      <Actions>
        <Button tertiary center width="auto" text={<Translate id="cancel" />} onClick={onDone} />
        <Button
          width="auto"
          rightIcon={faSave}
          text={<Translate id="save" />}
          onClick={saveAndClose}
        />
      </Actions>
      {isSaving && <SavingToast message={translate('help_desk_fields_saving')} />}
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
