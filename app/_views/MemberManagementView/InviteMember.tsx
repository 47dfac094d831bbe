import { faUserPlus } from '@fortawesome/free-solid-svg-icons';
import { Translate } from 'app/_translate';
import { useDrawerContext } from 'app/navigation/DrawerContext/DrawerContext';
import { RightDrawerType } from 'app/navigation/DrawerContext/RightDrawerType';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useEffectEvent } from 'react';

/** Opens the invitation drawer for as long as the tab is shown. */
export default function InviteMember() {
  const drawer = useDrawerContext();
  const open = () => drawer?.toggleRightDrawer({ open: true, type: RightDrawerType.addUser })();
  const openAtFirst = useEffectEvent(open);
  // The drawer may have been taken over by a post.
  const close = useEffectEvent(() => {
    if (drawer?.rightDrawerType !== RightDrawerType.addUser) return;
    drawer.toggleRightDrawer({ open: false })();
  });
  useEffect(() => {
    openAtFirst();
    return () => close();
  }, []);
  return (
    <InviteButton
      width="auto"
      text={<Translate id="invite" />}
      rightIcon={faUserPlus}
      onClick={open}
    />
  );
}

const InviteButton = styled(Button)`
  margin: 1rem auto;
  padding-left: 0.75rem;
`;
