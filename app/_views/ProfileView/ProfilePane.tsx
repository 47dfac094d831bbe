import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { styled } from 'lib/styling';
import { UserSettings } from './UserSettings';

/** A profile that fills a pane and scrolls in it. */
export default function ProfilePane({ userId }: { userId: string | number }) {
  const toggleRightDrawer = useDrawerContext()?.toggleRightDrawer;
  return (
    <Scroller key={userId}>
      <UserSettings userId={userId} toggleRightDrawer={toggleRightDrawer} />
    </Scroller>
  );
}

/** The bottom padding keeps the last buttons clear of an error toast. */
const Scroller = styled.div`
  box-sizing: border-box;
  height: 100%;
  padding: 1rem 1rem 5rem;
  overflow: hidden auto;
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    padding: 0.5rem 0.5rem 5rem;
  }
`;
