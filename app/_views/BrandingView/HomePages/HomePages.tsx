import { Select } from 'app/_components/FormElements/Select';
import { LoadFailure } from 'app/_components/LoadFailure';
import { NoItemsInList } from 'app/_components/NoItemsInList';
import { useTranslation } from 'app/_translate/TranslationContext';
import HomePageSettings from 'app/plugins/HomePage/HomePageSettings/HomePageSettings';
import { ACLOptionsMap } from 'app/plugins/PluginSettings/ACLOptions';
import { PluginType } from 'app/vantor/hooks/plugins/query/PluginType';
import { type ManagedPlugin, useAllPlugins } from 'app/vantor/hooks/plugins/query/useAllPlugins';
import { Spinner } from 'lib/components/Spinner';
import { useState } from 'react';
import { Panel } from '../Panel';
import { CreateNewHomePageButton } from './CreateNewHomePageButton';

function PageName({ acl, number }: Pick<ManagedPlugin, 'acl'> & { number: number }) {
  const { translate } = useTranslation();
  const id = ACLOptionsMap[acl?.security ?? ''];
  const visibility = acl ? `(${id ? translate(id) : acl.security})` : '';
  return translate('home_page_number', { number, visibility });
}

/** Edits the home pages that are in use, one at a time. */
export default function HomePages() {
  const { translate } = useTranslation();
  const { data, loading, error, refetch } = useAllPlugins();
  const [chosenId, setChosenId] = useState<number>();
  const [createdId, setCreatedId] = useState<number>();
  const [opened, setOpened] = useState<ManagedPlugin[]>([]);
  if (loading) return <Spinner isRelative size={32} text={translate('home_pages_loading')} />;
  if (error) {
    return (
      <Panel>
        <LoadFailure error={error} onRetry={() => refetch().catch(() => {})} />
      </Panel>
    );
  }

  const homePages = data.redesignPlugins.filter(({ type }) => type === PluginType.HomePage);
  const active = homePages.filter((page) => page.active);
  const choose = (page: ManagedPlugin) => {
    setChosenId(page.id);
    if (!opened.some(({ id }) => id === page.id)) setOpened([...opened, page]);
  };
  // The first page is a choice too: if it is switched off meanwhile, unsaved edits stay open.
  if (!chosenId && active[0]) choose(active[0]);
  const created = homePages.find(({ id }) => id === createdId);
  if (created) {
    choose(created);
    setCreatedId(undefined);
  }
  return (
    <Panel>
      <CreateNewHomePageButton homePages={homePages} onCreated={setCreatedId} />
      {active.some(({ id }) => id !== chosenId) && (
        <Select
          label={translate('home_pages_choose')}
          options={active.map(({ id, acl }, index) => ({
            value: id,
            label: <PageName acl={acl} number={index + 1} />,
          }))}
          value={active.some(({ id }) => id === chosenId) ? chosenId : ''}
          onChange={({ target }) => {
            const page = active.find(({ id }) => id === target.value);
            if (page) choose(page);
          }}
        />
      )}
      {opened.map((page) => {
        const { id, options, acl, active, label } =
          homePages.find((latest) => latest.id === page.id) ?? page;
        return (
          // The others are only hidden, because one may be half edited.
          <div key={id} hidden={id !== chosenId}>
            <HomePageSettings hideCancel pluginId={id} {...{ options, acl, active, label }} />
          </div>
        );
      })}
      {!chosenId && <NoItemsInList labelId="home_pages_none" />}
    </Panel>
  );
}
