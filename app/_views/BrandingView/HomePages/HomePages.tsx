import { Select } from 'app/_components/FormElements/Select';
import { LoadFailure } from 'app/_components/LoadFailure';
import HomePageSettings from 'app/plugins/HomePage/HomePageSettings/HomePageSettings';
import { ACLOptionsMap } from 'app/plugins/PluginSettings/ACLOptions';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { type ManagedPlugin, useAllPlugins } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { Spinner } from 'lib/components/Spinner';
import { styled, T6 } from 'lib/styling';
import { useState } from 'react';
import { Panel } from '../Panel';
import { CreateNewHomePageButton } from './CreateNewHomePageButton';

const optionOf = ({ id, acl }: ManagedPlugin, index: number) => ({
  value: id,
  label: `Homepage ${index + 1} ${acl ? `(${ACLOptionsMap[acl.security]})` : ''}`,
});

/** Edits the home pages that are in use, one at a time. */
export function HomePages() {
  const { data, loading, error, refetch } = useAllPlugins();
  const [chosen, setChosen] = useState<ManagedPlugin>();
  if (loading) return <Spinner isRelative size={32} text="Loading homepages..." />;
  if (error) {
    return (
      <Panel>
        <LoadFailure onRetry={() => refetch().catch(() => {})} />
      </Panel>
    );
  }

  const homePages = data.redesignPlugins.filter(({ type }) => type === PluginType.HomePage);
  const active = homePages.filter((page) => page.active);
  // The first page is a choice too: if it is switched off meanwhile, unsaved edits stay open.
  if (!chosen && active[0]) setChosen(active[0]);
  const selected = homePages.find(({ id }) => id === chosen?.id) ?? chosen;
  return (
    <Panel>
      <CreateNewHomePageButton homePages={homePages} />
      {active.length > 1 && selected && (
        <Select
          label="Multiple HomePages detected (please select one your would like to edit)"
          options={active.map(optionOf)}
          value={active.includes(selected) ? selected.id : ''}
          onChange={({ target }) => setChosen(active.find(({ id }) => id === target.value))}
        />
      )}
      {selected ? (
        <HomePageSettings
          key={selected.id}
          hideCancel
          pluginId={selected.id}
          options={selected.options}
          acl={selected.acl}
          active={selected.active}
          label={selected.label}
        />
      ) : (
        <Empty role="status">~No active homepages~</Empty>
      )}
    </Panel>
  );
}

const Empty = styled(T6)`
  padding: 2rem 0;
  text-align: center;
`;
