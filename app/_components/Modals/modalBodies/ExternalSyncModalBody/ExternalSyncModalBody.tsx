/*
 * Puts together the dialog for a directory sync from tabs that depend on the member's level and on
 * whether the sync exists. One connection object holds the sync and the draft of its settings; the
 * type dropdown and the settings form both work on it, so a type chosen above shows in the form
 * below. The tabs for attributes, filters and status need a stored sync, because they work on its
 * record and id.
 */
import { Select } from 'app/_components/FormElements/Select';
import { DialogName, useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { useLocationSearchParams } from 'app/_helpers/hooks/useLocationSearchParams';
import { FormScope } from 'app/_helpers/unsavedWork/places';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import type { SyncSetting } from 'app/vantor/hooks/settings/query/ExternalSync';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled, T4 } from 'lib/styling';
import { ConnectionPanel } from '../ConnectionSettings/layout';
import { useChangeOfKind } from '../ConnectionSettings/useChangeOfKind';
import { RunSync } from './RunSync';
import { SyncSettingsForm } from './SyncSettingsForm';
import { SyncUserAttributes } from './SyncUserAttributes/SyncUserAttributes';
import { SyncUserExclusionOptions } from './SyncUserExclusionOptions/SyncUserExclusionOptions';
import { ofKind } from './syncDraft';
import { typeOptions } from './syncKinds';
import type { SyncTabProps } from './useEditedRows';
import { useEditedSync } from './useEditedSync';

interface ExternalSyncModalBodyProps {
  /** Missing to create a sync. */
  setting?: SyncSetting;
  closeModal: () => void;
}

/** What administrators set up for an existing sync. Each tab is saved by itself. */
const syncTabs = (props: SyncTabProps) => [
  {
    id: 'user-attributes',
    label: <Translate id="sync_user_attributes" />,
    component: (
      <FormScope>
        <SyncUserAttributes {...props} />
      </FormScope>
    ),
    isKept: true,
  },
  {
    id: 'user-filters',
    label: <Translate id="sync_user_filters" />,
    component: (
      <FormScope>
        <SyncUserExclusionOptions {...props} />
      </FormScope>
    ),
    isKept: true,
  },
  {
    // Reads the status each time it is shown.
    id: 'run-sync',
    label: <Translate id="sync_status" />,
    component: <RunSync syncSettingId={props.sync.id} />,
  },
];

/** Creates or edits a directory sync. Only support staff see its connection settings. */
export default function ExternalSyncModalBody({ setting, closeModal }: ExternalSyncModalBodyProps) {
  const { translate } = useTranslation();
  // The sync is read from the connection and not from the prop, so the heading and tabs follow
  // what the connection holds.
  const connection = useEditedSync(setting);
  const { sync, fields, edit } = connection;
  // The edit is passed to changeKind as a function, so it is not applied here directly. It builds
  // on the latest draft, not on the one from this render.
  const changeKind = useChangeOfKind(fields.settings);
  const { isAppSupport, isAppAdmin } = useGetMyUserAdminLevel();
  // Hooks must run on every render, so the id is fetched even when an existing sync is named
  // through DialogName.
  const titleId = useDialogTitleId();
  // A link with a sync's id opens the status tab. Its position varies: 3 for support staff, who
  // have the settings tab first, and 2 for other administrators. If the tab is missing, findIndex
  // gives -1, which is raised to 0.
  const isFromLink = useLocationSearchParams().search.syncSettingId !== undefined;

  const settingsTab = {
    id: 'settings',
    label: translate('settings_text'),
    component: <SyncSettingsForm connection={connection} closeModal={closeModal} />,
    isKept: true,
  };
  // While a sync is being created, support staff have the settings tab alone and others have no
  // tab. For a stored sync, administrators outside support get its three tabs without the
  // settings.
  const tabs = [
    ...(isAppSupport ? [settingsTab] : []),
    ...(sync && (isAppSupport || isAppAdmin) ? syncTabs({ sync, closeModal }) : []),
  ];
  // The type dropdown is there only during creation. A draft type that is not among the options
  // shows as an empty choice.
  return (
    <ConnectionPanel>
      {sync ? (
        <DialogName>{sync.name}</DialogName>
      ) : (
        <>
          <Heading id={titleId}>{translate('sync_create')}</Heading>
          <Select
            padded
            label={translate('sync_type_choose')}
            options={typeOptions}
            value={typeOptions.some(({ value }) => value === fields.type) ? fields.type : ''}
            onChange={({ target }) =>
              changeKind(() => edit((latest) => ofKind(latest, String(target.value))))
            }
          />
        </>
      )}
      <ScrollAdjustableTabHeader
        tabs={tabs}
        defaultSelected={
          isFromLink
            ? Math.max(
                0,
                tabs.findIndex(({ id }) => id === 'run-sync'),
              )
            : 0
        }
      />
    </ConnectionPanel>
  );
}

const Heading = styled(T4.withComponent('h2'))`
  margin: 0 2rem 0.75rem 0;
`;
