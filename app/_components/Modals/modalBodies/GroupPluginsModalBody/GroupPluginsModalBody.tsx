import { PagedList } from 'app/_components/InfiniteScroll/PagedList';
import { Translate } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { useGroupPlugins } from 'app/vantor/hooks/groups/query/useGroupPlugins';
import { useLiveGroups } from 'app/vantor/hooks/groups/useLiveGroups';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';
import { Actions, CancelAction } from '../actions';
import { GroupListFilter, ListBox } from '../GroupDialog/dialogParts';
import { PluginItem } from './PluginItem';

interface GroupPluginsProps {
  groupId: number;
  /** All of them, whatever the filter. */
  pluginCount?: number;
  closeModal: () => void;
}

/** The plugins that a group gives its members. They are edited in the plugin manager. */
export default function GroupPluginsModalBody({
  groupId,
  pluginCount = 0,
  closeModal,
}: GroupPluginsProps) {
  const { translate } = useTranslation();
  const [searchValue, setSearchValue] = useState('');
  const pager = useGroupPlugins({ groupId, searchValue });
  useLiveGroups(pager);
  return (
    <>
      <Notice>{translate('group_plugins_notice')}</Notice>
      <Count>
        <Translate id="smart_plugins" extraProps={{ smart_count: pluginCount }} />
      </Count>
      <GroupListFilter value={searchValue} onChange={setSearchValue} />
      <ListBox labelId="plugins">
        <PagedList
          pager={pager}
          loadingId="loading_plugins"
          loadingMoreId="loading_more_plugins"
          emptyId="no_plugins_found"
        >
          {(plugin) => <PluginItem plugin={plugin} />}
        </PagedList>
      </ListBox>
      <Actions>
        <CancelAction text={<Translate id="close" />} onClick={closeModal} />
      </Actions>
    </>
  );
}

const Notice = styled(T6.withComponent('p'))`
  margin: 0 0 0.75rem;
  padding: 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
`;

const Count = styled(T6.withComponent('div'))`
  margin: 0 0.25rem 0.5rem;
`;
