/*
 * Renders the dialog form for a new mini app and sends it. Inputs write into one edited record
 * through edit(), and the dialog reads its values back from that record. On submit, save() passes
 * the record to createMiniApp; a result other than undefined closes the dialog and then tells the
 * opener. An undefined result leaves the dialog open, and its message goes through the error
 * snackbar function given to useCreateMiniApp.
 */
import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { DebouncedClearableInput } from 'app/_components/FormElements/DebouncedClearableInput';
import { Label } from 'app/_components/FormElements/Label';
import { Select } from 'app/_components/FormElements/Select';
import { Action, Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { type PhraseId, Translate } from 'app/_translate';
import { useCreateMiniApp } from 'app/vantor/hooks/miniApps/mutations/useCreateMiniApp';
import { Box, Scroller } from './dialogParts';
import { FilePicker } from './FilePicker';

/**
 * The opener must be able to handle miniAppCreatedCB without the dialog, because closeModal runs
 * before it.
 */
interface CreateMiniAppProps {
  accountId: number;
  /** Also called if the dialog was closed while the request was under way. */
  miniAppCreatedCB: () => void;
  closeModal: () => void;
}

/**
 * The values end up in the record's type. The first entry is disabled, so it can't be chosen, and
 * 'zip_frontend' is compared by name below to show the file picker, so both places must change
 * together.
 */
const BaseFrameworkOptions = [
  { value: 'moreComing', label: <Translate id="more_coming_soon" />, disabled: true },
  { value: 'php', label: <Translate id="php_brivell_plugin_framework" /> },
  { value: 'zip_frontend', label: <Translate id="sketch_upload" /> },
];

/**
 * The starting values, and also the source of the Extra type: a key added here becomes an Extra
 * unless it is excluded there.
 */
const newApp = {
  name: '',
  type: 'php',
  sketch: undefined as File | undefined,
  wantsMySQL: false,
  wantsPostgresql: false,
  wantsTraining: false,
  wantsSupport: false,
  wantsChat: false,
};

/**
 * The keys that a checkbox can stand for. A field of newApp that isn't a boolean must be excluded
 * here, since boxes() binds an Extra straight to a checkbox's checked state.
 */
type Extra = Exclude<keyof typeof newApp, 'name' | 'type' | 'sketch'>;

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
  // The account id is part of the name, so account 3 and account 4 have differently named records.
  const { fields, edit, save, isSaving } = useEditedRecord(newApp, {
    name: `mini app new in account ${accountId}`,
    // Takes the picked file out of what may be stored, because a File has no useful JSON form: its
    // content would be lost.
    storable: (app) => ({ ...app, sketch: undefined }),
  });
  const { name, type, sketch } = fields;
  const { enqueueMessageOf } = useErrorSnackbar();
  const { createMiniApp } = useCreateMiniApp(enqueueMessageOf);

  const create = () =>
    save(async (_changes, app) => {
      // Returning false here skips closing and the callback, so what was entered stays on screen
      // for another attempt.
      if ((await createMiniApp({ accountId, ...app })) === undefined) return false;
      closeModal();
      miniAppCreatedCB();
    });
  // Turns pairs into checkboxes. Ticking the one for 'wantsChat' calls edit({ wantsChat: true })
  // and leaves the other fields out of the change.
  const boxes = (options: [Extra, PhraseId][]) =>
    options.map(([extra, labelId]) => (
      <Checkbox
        key={extra}
        inlineLabel
        noBorder
        label={<Translate id={labelId} />}
        checked={fields[extra]}
        onChange={({ target }) => edit({ [extra]: target.checked })}
      />
    ));

  return (
    <>
      <Scroller>
        <DebouncedClearableInput
          label={<Translate id="miniapp_name" />}
          value={name}
          onChange={(text) => edit({ name: text })}
        />
        <Select
          padded
          label={<Translate id="base_container_framework_type" />}
          options={BaseFrameworkOptions}
          value={type}
          onChange={({ target }) => edit({ type: String(target.value) })}
        />
        {type === 'zip_frontend' && (
          <div style={{ marginBottom: '0.5rem' }}>
            <Label>
              <Translate id="zip_file_miniapp_label" />
            </Label>
            <FilePicker
              text={sketch?.name ?? <Translate id="add_file" />}
              onPick={(file) => edit({ sketch: file })}
            />
          </div>
        )}
        <Box label={<Translate id="database_options" />}>{boxes(databases)}</Box>
        <Box label={<Translate id="loop_options" />}>{boxes(rooms)}</Box>
      </Scroller>
      <Actions>
        <CancelAction onClick={closeModal} />
        {name && (
          <Action loading={isSaving} onClick={create} text={<Translate id="create_miniapp" />} />
        )}
      </Actions>
    </>
  );
}
