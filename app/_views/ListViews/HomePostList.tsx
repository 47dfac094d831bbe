import { MakeFloatingActionWrapper } from 'app/_components/FloatingActions/MakeFloatingActionWrapper';
import { ScrollAdjustableTabHeader } from 'app/_components/ScrollAdjustableTabHeader/ScrollAdjustableTabHeader';
import { ScrollAdjustableTabHeaderVisibilityContextProvider } from 'app/_components/ScrollAdjustableTabHeader/VisibilityContext';
import { Translate } from 'app/_translate';
import { routes } from 'app/navigation/routes';
import { styled } from 'lib/styling';
import { HomeListHeader } from './ListHeaders/HomeListHeader';
import { HomePersonalizeButton } from './ListHeaders/HomePersonalizeButton';
import { HomeList } from './ListTypes/HomeList';
import { Notifications } from './ListTypes/Notifications/Notifications';

const tabs = [
  {
    id: 'home',
    label: <Translate id="home" />,
    component: <HomeList />,
    route: routes.posts,
  },
  {
    id: 'notifications',
    label: <Translate id="notifications" />,
    component: <Notifications />,
    route: `${routes.notifications}/?type=priority`,
  },
];

interface HomePostListProps {
  /** Undefined until the member's preferred tab has loaded. */
  selectedTab?: 0 | 1;
}

const NO_TAB = -1;

/** The left side of the home screen: the feed and the notifications. */
export const HomePostList = ({ selectedTab }: HomePostListProps) => (
  <ScrollAdjustableTabHeaderVisibilityContextProvider>
    <Pane>
      <ScrollAdjustableTabHeader
        headerComponent={<HomeListHeader />}
        tabs={tabs}
        defaultSelected={selectedTab ?? NO_TAB}
      />
      <MakeFloatingActionWrapper>
        <HomePersonalizeButton noText />
      </MakeFloatingActionWrapper>
    </Pane>
  </ScrollAdjustableTabHeaderVisibilityContextProvider>
);

const Pane = styled.div`
  position: relative;
  height: 100%;
`;
