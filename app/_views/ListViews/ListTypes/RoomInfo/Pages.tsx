import { getSystemIcon } from 'app/_components/Icon/getSystemIcon';
import { ShowHideWrapper } from 'app/_components/ShowHideWrapper/ShowHideWrapper';
import { history } from 'app/_helpers/history';
import { serverPhraseId, Translate } from 'app/_translate';
import { LinkBase } from 'app/_views/ListViews/ListItems/Base/LinkBase';
import { useRoomPostListContext } from 'app/_views/ListViews/RoomPostListContext/RoomPostListContext';
import { RoomEditorSection } from 'app/_views/RoomEditor/RoomEditorContext';
import { useSplitPaneActions } from 'app/navigation/SplitPane/SplitPaneContext';
import type { RoomDashboard } from 'app/vantor/hooks/rooms/query/Room';
import { Glyph } from 'lib/components/Glyph';
import { InfoSection } from './InfoSection';
import { useRoomInfoContext } from './RoomInfoContext';

export function Pages() {
  const { pages } = useRoomInfoContext();
  const { dashboardPage } = useRoomPostListContext();
  return (
    <InfoSection titleId="pages" sectionToEdit={RoomEditorSection.pages}>
      {pages.map((page) => (
        <ShowHideWrapper key={page.key} id={`room-page-${page.key}`} variant="inner">
          <Page page={page} selected={page.key === dashboardPage} />
        </ShowHideWrapper>
      ))}
    </InfoSection>
  );
}

function Page({ page, selected }: { page: RoomDashboard; selected: boolean }) {
  const { setShowDetails } = useSplitPaneActions();
  const open = () => {
    setShowDetails(true);
    history.push(page.href);
  };
  return (
    <LinkBase
      selected={selected}
      leftIconComponent={<Glyph icon={getSystemIcon(page.icon)} />}
      label={<Translate id={serverPhraseId(page.label)} />}
      onClick={open}
    />
  );
}
