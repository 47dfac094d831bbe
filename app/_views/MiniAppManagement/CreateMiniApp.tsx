import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { Label } from 'app/_components/FormElements/Label';
import { Select } from 'app/_components/FormElements/Select';
import { Action, Actions, LeftAction } from 'app/_components/Modals/modalBodies/actions';
import { useErrorToast } from 'app/_components/ToastNotifications/useErrorToast';
import { useSingleFlight } from 'app/_helpers/hooks/useSingleFlight';
import { type PhraseId, Translate } from 'app/_translate';
import { useCreateMiniApp } from 'app/vantor/hooks/miniApps/mutations/useCreateMiniApp';
import { useState } from 'react';
import { Box, Scroller } from './dialogParts';
import { FilePicker } from './FilePicker';

interface CreateMiniAppProps {
  accountId: number;
  /** Also called if the dialog was closed while the request was under way. */
  miniAppCreatedCB: () => void;
  closeModal: () => void;
}

const BaseFrameworkOptions = [
  { value: 'moreComing', label: <Translate id="more_coming_soon" />, disabled: true },
  { value: 'php', label: <Translate id="php_brivell_plugin_framework" /> },
  { value: 'zip_frontend', label: <Translate id="sketch_upload" /> },
];

const nothing = {
  wantsMySQL: false,
  wantsPostgresql: false,
  wantsTraining: false,
  wantsSupport: false,
  wantsChat: false,
};

type Extra = keyof typeof nothing;

const databases: [Extra, PhraseId][] = [
  ['wantsMySQL', 'add_mysql_db'],
  ['wantsPostgresql', 'add_postgres_db'],
];
const rooms: [Extra, PhraseId][] = [
  ['wantsTraining', 'add_training_room'],
  ['wantsSupport', 'add_support_room'],
  ['wantsChat', 'add_realtime_chat_room'],
];

/** Creates a mini app, with the databases and rooms that it needs. */
export default function CreateMiniApp({
  accountId,
  miniAppCreatedCB,
  closeModal,
}: CreateMiniAppProps) {
  const [name, setName] = useState('');
  const [type, setType] = useState('php');
  const [extras, setExtras] = useState(nothing);
  const [sketch, setSketch] = useState<File>();
  const { createMiniApp, loading, error } = useCreateMiniApp();
  useErrorToast(error);

  const create = useSingleFlight(async () => {
    const response = await createMiniApp({ accountId, name, type, ...extras, sketch });
    if (response === undefined) return;
    closeModal();
    miniAppCreatedCB();
  });
  const boxes = (options: [Extra, PhraseId][]) =>
    options.map(([extra, labelId]) => (
      <Checkbox
        key={extra}
        inlineLabel
        noBorder
        label={<Translate id={labelId} />}
        checked={extras[extra]}
        onChange={({ target: { checked } }) => setExtras((prev) => ({ ...prev, [extra]: checked }))}
      />
    ));

  return (
    <>
      <Scroller>
        <DebouncedClearableInput
          label={<Translate id="miniapp_name" />}
          value={name}
          onChange={setName}
        />
        <Select
          padded
          label={<Translate id="base_container_framework_type" />}
          options={BaseFrameworkOptions}
          value={type}
          onChange={({ target }) => setType(String(target.value))}
        />
        {type === 'zip_frontend' && (
          <div style={{ marginBottom: '0.5rem' }}>
            <Label>
              <Translate id="zip_file_miniapp_label" />
            </Label>
            <FilePicker text={sketch?.name ?? <Translate id="add_file" />} onPick={setSketch} />
          </div>
        )}
        <Box label={<Translate id="database_options" />}>{boxes(databases)}</Box>
        <Box label={<Translate id="loop_options" />}>{boxes(rooms)}</Box>
      </Scroller>
      <Actions>
        <LeftAction tertiary onClick={closeModal} text={<Translate id="cancel" />} />
        {name && (
          <Action loading={loading} onClick={create} text={<Translate id="create_miniapp" />} />
        )}
      </Actions>
    </>
  );
}
