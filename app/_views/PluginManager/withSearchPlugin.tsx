import { faFaceFrown } from '@fortawesome/free-regular-svg-icons';
import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useListWithEdited } from 'app/_components/EditedRecord/useListWithEdited';
import { FailureBoundary } from 'app/_components/FailureBoundary';
import { ClearableInput } from 'app/_components/FormElements/ClearableInput';
import { ListToolbar } from 'app/_components/ListToolbar';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { Action } from 'app/_components/Modals/modalBodies/actions';
import { announced } from 'app/_helpers/announce';
import { useQueryParams } from 'app/_helpers/hooks/useQueryParams';
import { Translate, useTranslate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { TabColumn } from 'app/_views/tabLayout';
import type { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import type { ManagedPlugin } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { type ComponentType, useState } from 'react';
import { filterPlugins } from './filterPlugins';

export interface EditablePlugin<Plugin> {
  plugin: Plugin;
  /** Told when the plugin's form opens and closes. */
  onEditing: (plugin: Plugin, isEditing: boolean) => void;
}

/** A list of plugins, each in a card, with a search field, a create button and an empty state. */
export function withSearchPlugin<Plugin extends ManagedPlugin>(
  Card: ComponentType<EditablePlugin<Plugin>>,
) {
  return function SearchedPlugins({ plugins, type }: { plugins: Plugin[]; type?: PluginType }) {
    const { translate } = useTranslation();
    const { q = '' } = useQueryParams();
    const [searchWord, setSearchWord] = useState(q);
    const { openModal } = useModal();
    const searchLabel = useTranslate({ id: 'search_plugins' });
    const { items, onEditing } = useListWithEdited(plugins);
    const found = new Set(filterPlugins(items, searchWord));
    return (
      <TabColumn>
        <ListToolbar>
          <ClearableInput
            padded={false}
            searchLabel={searchLabel}
            value={searchWord}
            onInputChange={setSearchWord}
          />
          <Action
            rightIcon={faPlus}
            text={<Translate id={type ? 'new_link' : 'new_plugin'} />}
            onClick={() => openModal(ModalType.createPlugin, {}, { type })}
          />
        </ListToolbar>
        {items.map((plugin) => (
          // The other cards are only hidden, because one may be half edited.
          <div key={plugin.id} hidden={!found.has(plugin)}>
            <FailureBoundary>
              <Card plugin={plugin} onEditing={onEditing} />
            </FailureBoundary>
          </div>
        ))}
        {found.size === 0 && (
          <Empty ref={announced} role="status">
            <Icon icon={faFaceFrown} />
            <T6>{translate('plugins_none')}</T6>
          </Empty>
        )}
      </TabColumn>
    );
  };
}

const Empty = styled.div`
  display: flex;
  align-items: center;
  justify-content: center;
  padding: 1rem 0;
`;
