/*
 * Edits the audience of the collection in the settings context. While it is shown to everybody
 * only the checkbox appears; otherwise two pickers follow, one for the audience and one for its
 * exceptions. Each picker joins a list of users and a list of groups into one value and splits the
 * selection again on change, so both lists are written in a single edit.
 */
import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { SearchEntityType, SearchType } from 'app/types';
import { toEntities, useCollectionSettingsContext } from './CollectionSettingsContext';
import { Section } from './Section';

/** Who a collection is shown to: everybody, or members and groups with exceptions. */
export function SecuritySettings() {
  const { translate } = useTranslation();
  const { collection, editConfig } = useCollectionSettingsContext();
  // A config without the flag counts as restricted. Ticking the box changes the flag alone, so the
  // lists stay in the config and reappear when it is unticked.
  const { showToAll = false } = collection.config;
  return (
    <Section label={<Translate id="security_settings" />}>
      <Checkbox
        inlineLabel
        label={<Translate id="collection_show_to_all" />}
        checked={showToAll}
        onChange={() => editConfig({ showToAll: !showToAll })}
      />
      {!showToAll && (
        <>
          <AudiencePicker label={translate('collection_shown_to')} list="Allowed" />
          <AudiencePicker label={translate('except_for')} list="Blacklist" />
        </>
      )}
    </Section>
  );
}

/** One picker for a list of members and its matching list of groups. */
function AudiencePicker({ label, list }: { label: string; list: 'Allowed' | 'Blacklist' }) {
  const { collection, editConfig } = useCollectionSettingsContext();
  const { config } = collection;
  // `as const` keeps the literal type, so that `Allowed` gives the key `usersAllowed` and the
  // config can be indexed with it.
  const users = `users${list}` as const;
  const groups = `groups${list}` as const;
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.userAndGroup}
      label={label}
      value={toEntities([...(config[users] ?? []), ...(config[groups] ?? [])])}
      onStateChange={(entries) =>
        editConfig({
          [users]: entries.filter(({ type }) => type === SearchEntityType.user),
          [groups]: entries.filter(({ type }) => type === SearchEntityType.group),
        })
      }
    />
  );
}
