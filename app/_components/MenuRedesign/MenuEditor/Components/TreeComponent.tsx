import { sidebarColor, sidebarColors } from 'app/_components/MenuRedesign/Shared/sidebarColors';
import { useModal } from 'app/_components/Modals/ModalContext';
import { ModalType } from 'app/_components/Modals/ModalType';
import { useSwitchFailureToast } from 'app/_components/ToastNotifications/useSwitchFailureToast';
import { history } from 'app/_helpers/history';
import { leaveFreely } from 'app/_helpers/unsavedWork/unsavedWork';
import { Translate, useTranslate } from 'app/_translate';
import { useSwitchBackUser } from 'app/vantor/hooks/session/useSwitchBackUser';
import { useIsLoggedInAs } from 'app/vantor/hooks/user/query/useIsLoggedInAs';
import { Spinner } from 'lib/components/Spinner';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useMenuEditorContext } from '../Context/MenuEditorContext';
import { EditorTree } from './EditorTree';
import { Header } from './Header';

/** The editor's panel: search, the whole menu as a tree, and the buttons that end editing. */
export function TreeComponent() {
  const { loading } = useMenuEditorContext();
  if (loading)
    return <Spinner isRelative size={40} text={<Translate id="loading_menu_editor" />} />;
  return (
    <Column>
      <Panel>
        <Header />
        <EditorTree />
      </Panel>
      <Buttons>
        <SaveButton />
        <CancelButton />
      </Buttons>
    </Column>
  );
}

function SaveButton() {
  const { menuHasChanged, savingChanges } = useMenuEditorContext();
  const { openModal } = useModal();
  const isLogginInAs = useIsLoggedInAs();
  const title = useTranslate({ id: 'save_changes' });
  if (!menuHasChanged) return null;
  return (
    <Button
      center
      text={<Translate id="menu_save_changes" />}
      loading={savingChanges}
      onClick={() => openModal(ModalType.menuSaveConfirm, { title }, { isLogginInAs })}
    />
  );
}

function CancelButton() {
  const isLoggedInAs = useIsLoggedInAs();
  const { switchBackUser, loading, error } = useSwitchBackUser();
  useSwitchFailureToast(error);
  const cancel = () => {
    if (!isLoggedInAs) void leaveFreely(history.backOrHome);
    else if (!loading) void leaveFreely(switchBackUser);
  };
  return (
    <Button center secondary text={<Translate id="cancel" />} loading={loading} onClick={cancel} />
  );
}

const Column = styled.div`
  grid-area: panel;
  display: flex;
  flex-direction: column;
  gap: 0.75rem;
`;

const Panel = styled.div`
  ${sidebarColors}
  display: flex;
  flex: 1;
  flex-direction: column;
  min-height: 0;
  overflow: clip;
  border-radius: 0.5rem;
  background: ${sidebarColor('background')};
  box-shadow: ${({ theme }) => theme.shadow.medium};
`;

const Buttons = styled.div`
  display: flex;
  gap: 0.75rem;
`;
