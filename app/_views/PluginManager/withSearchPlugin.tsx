import { faFaceFrown } from '@fortawesome/free-regular-svg-icons';
import { faPlus } from '@fortawesome/free-solid-svg-icons';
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

/** Adds the search field, the create button and the empty state to a list of plugins. */
export function withSearchPlugin<Plugin extends ManagedPlugin>(
  List: ComponentType<{ plugins: Plugin[] }>,
) {
  return function SearchedPlugins({ plugins, type }: { plugins: Plugin[]; type?: PluginType }) {
    const { translate } = useTranslation();
    const { q = '' } = useQueryParams();
    const [searchWord, setSearchWord] = useState(q);
    const { openModal } = useModal();
    const searchLabel = useTranslate({ id: 'search_plugins' });
    const searchedPlugins = filterPlugins(plugins, searchWord);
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
        <List plugins={searchedPlugins} />
        {searchedPlugins.length === 0 && (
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
