/*
 * Edits which directory group a sync group is tied to: a sync configuration and an identifier
 * within it. The chosen configuration's type sets the wording of the identifier's label and, for a
 * new LDAP group, adds a choice between two kinds of directory group. All values live in the
 * shared dialog state, where groupInputOf picks them up for the save.
 */
import { Container } from 'app/_components/FormElements/Container';
import { Input } from 'app/_components/FormElements/Input';
import { Select } from 'app/_components/FormElements/Select';
import { ToggleContextProvider, TogglePanel } from 'app/_components/Toggles/ToggleContext';
import { ToggleHeader } from 'app/_components/Toggles/ToggleHeader';
import { type PhraseId, Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useSyncConfigs } from 'app/vantor/hooks/sync/query/useSyncConfigs';
import { Spinner } from 'lib/components/Loaders';
import type { ReactNode } from 'react';
import { FormLabel } from './FormLabel';
import { useGroupModalContext } from './GroupModalContext';

/** What a directory of this kind calls a group's identifier. */
const IDENTIFIERS: Partial<Record<string, PhraseId>> = {
  google: 'group_email',
  Azure: 'group_object_id',
};

/** The directory group that a sync group mirrors. Once created, it mirrors no other. */
export function SyncForm() {
  const { translate } = useTranslation();
  const { state, setState } = useGroupModalContext();
  const { data: configs = [], loading } = useSyncConfigs();
  // Undefined while the configurations load, or when none has the chosen id. The identifier's
  // label then falls back to DN.
  const kind = configs.find(({ id }) => id === state.syncSettingId)?.type;
  const isNew = state.id === 0;

  // A "google" configuration gives the phrase group_email. A kind without an entry, such as
  // "ldap", gives undefined and so the label DN.
  const identifierId = IDENTIFIERS[kind ?? ''];
  // Built once as an element, because it is shown either alone or inside KindOfGroup.
  const identifier = (
    <Input
      required
      label={
        <>
          <Translate id="external_identifier" /> ({identifierId ? translate(identifierId) : 'DN'})
        </>
      }
      disabled={!isNew}
      value={state.externalIdentifier}
      onChange={({ target }) =>
        setState((latest) => ({ ...latest, externalIdentifier: target.value }))
      }
    />
  );
  // The select gets an empty value while the id is 0, and its choice goes through Number because
  // the state holds a numeric id. The kind toggles appear for new groups only: for a stored group
  // groupInputOf does not send the kind, so a choice there would have no effect.
  return (
    <Container label={<Translate id="sync" />}>
      {loading ? (
        <Spinner size={40} isRelative text={<Translate id="loading_syncs" />} />
      ) : (
        <Select
          padded
          label={translate('group_sync_choose')}
          disabled={!isNew}
          options={configs.map(({ id, name, isActive }) => ({
            label: `${name} (${isActive ? translate('sync_active') : translate('sync_inactive')})`,
            value: id,
          }))}
          value={state.syncSettingId || ''}
          onChange={({ target }) =>
            setState((latest) => ({ ...latest, syncSettingId: Number(target.value) }))
          }
        />
      )}
      {isNew && kind === 'ldap' ? <KindOfGroup>{identifier}</KindOfGroup> : identifier}
    </Container>
  );
}

/**
 * These names serve as syncGroupType values and as phrase ids, and their order is the order of the
 * toggles.
 */
const KINDS = ['ou', 'security'] as const;

/** Chooses between organisational units and security groups, which LDAP names alike. */
function KindOfGroup({ children }: { children: ReactNode }) {
  const { state, setState } = useGroupModalContext();
  // The position in KINDS: 0 for "ou", 1 for "security". It is both the default selection and the
  // panel's value, so the same identifier input shows for either kind.
  const chosen = KINDS.indexOf(state.syncGroupType);
  const toggles = KINDS.map((id) => ({
    id,
    label: <Translate id={id} />,
    onClick: () => setState((latest) => ({ ...latest, syncGroupType: id })),
  }));
  return (
    <>
      <FormLabel id="type" />
      <ToggleContextProvider defaultSelected={chosen}>
        <ToggleHeader toggles={toggles} variant="fullWidth" textColor="primary" />
        <TogglePanel value={chosen}>{children}</TogglePanel>
      </ToggleContextProvider>
    </>
  );
}
