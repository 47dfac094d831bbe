import { AsyncSearchAutoComplete } from 'app/_components/FormElements/AutoComplete/AsyncSearchAutoComplete';
import { Checkbox } from 'app/_components/FormElements/Checkbox';
import { Translate } from 'app/_translate';
import { SearchEntityType, SearchType } from 'app/types';
import type { AudienceEntry } from 'app/vantor/hooks/collections/Collection';
import { getSearchUserOrUserGroupEntity } from 'app/vantor/hooks/search/searchEntities';
import { useCollectionSettingsContext } from './CollectionSettingsContext';
import { Section } from './Section';

/** Who a collection is shown to: everybody, or members and groups with exceptions. */
export function SecuritySettings() {
  const { state, dispatch } = useCollectionSettingsContext();
  const { showToAll = false } = state.config;
  return (
    <Section label={<Translate id="security_settings" />}>
      <Checkbox
        inlineLabel
        label={<Translate id="collection_show_to_all" />}
        checked={showToAll}
        onChange={() => dispatch({ type: 'setConfig', config: { showToAll: !showToAll } })}
      />
      {!showToAll && (
        <>
          <AudiencePicker label="Show this collection to" list="Allowed" />
          <AudiencePicker label="except for:" list="Blacklist" />
        </>
      )}
    </Section>
  );
}

const toEntity = (entry: AudienceEntry) =>
  'label' in entry ? entry : (getSearchUserOrUserGroupEntity(entry) ?? []);

/** One picker for a list of members and its matching list of groups. */
function AudiencePicker({ label, list }: { label: string; list: 'Allowed' | 'Blacklist' }) {
  const { state, dispatch } = useCollectionSettingsContext();
  const users = `users${list}` as const;
  const groups = `groups${list}` as const;
  return (
    <AsyncSearchAutoComplete
      multiple
      type={SearchType.userAndGroup}
      label={label}
      defaultValue={[...(state.config[users] ?? []), ...(state.config[groups] ?? [])].flatMap(
        toEntity,
      )}
      onStateChange={(entries) =>
        dispatch({
          type: 'setConfig',
          config: {
            [users]: entries.filter(({ type }) => type === SearchEntityType.user),
            [groups]: entries.filter(({ type }) => type === SearchEntityType.group),
          },
        })
      }
    />
  );
}
