import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalProvider } from 'app/_components/Modals/ModalProvider';
import { ModalType } from 'app/_components/Modals/ModalType';
import { ScreenHeading } from 'app/_components/ScreenHeading';
import { Translate, useTranslate } from 'app/_translate';
import { useGetMyUserAdminLevel } from 'app/vantor/hooks/user/useGetMyUserAdminLevel';
import { styled, T5 } from 'lib/styling';
import { useEffect } from 'react';
import { TreeComponent } from './Components/TreeComponent';
import { MenuEditorProvider } from './Context/MenuEditorProvider';

/** Only super administrators may save the menu, so app administrators must switch account first. */
function useSwitchAccountPrompt() {
  const { isAppAdmin, isSuperAdmin } = useGetMyUserAdminLevel();
  const { openModal, closeModal } = useModal();
  const title = useTranslate({ id: 'edit_menu' });
  useEffect(() => {
    if (!isAppAdmin || isSuperAdmin) return;
    closeModal();
    openModal(ModalType.menuEditSwitchAccount, { title, permanent: true, width: '24rem' });
    // A permanent dialog would otherwise survive the browser's Back button.
    return closeModal;
  }, [isAppAdmin, isSuperAdmin, title, openModal, closeModal]);
}

/** The screen on which administrators arrange everyone's menu. */
export default function MenuEditor() {
  useSwitchAccountPrompt();
  return (
    <MenuEditorProvider>
      <ModalProvider>
        <Screen>
          <Columns>
            <Introduction>
              <Heading text={useTranslate({ id: 'global_menu_editor_welcome' })} />
              <T5 as="p">
                <Translate id="global_menu_editor_details" />
              </T5>
            </Introduction>
            <TreeComponent />
          </Columns>
        </Screen>
      </ModalProvider>
    </MenuEditorProvider>
  );
}

const NARROW = '@container (max-width: 36rem)';

const Screen = styled.div`
  height: 100%;
  container-type: inline-size;
`;

const Columns = styled.div`
  display: grid;
  grid-template: 'panel introduction' minmax(0, 1fr) / 20rem minmax(0, 1fr);
  gap: 1rem;
  box-sizing: border-box;
  height: 100%;
  padding: 1rem;
  ${NARROW} {
    grid-template: 'introduction' auto 'panel' minmax(15rem, 1fr) / minmax(0, 1fr);
    overflow-y: auto;
  }
`;

const Heading = styled(ScreenHeading)`
  justify-content: center;
`;

const Introduction = styled.div`
  grid-area: introduction;
  place-self: center;
  max-width: 30rem;
  color: ${({ theme }) => theme.color.neutral[700]};
  text-align: center;
  p {
    margin: 0;
    font-weight: normal;
  }
`;
