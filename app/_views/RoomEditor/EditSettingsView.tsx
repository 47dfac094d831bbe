import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { Details } from 'app/_components/Room/Details/Details';
import { Folder } from 'app/_components/Room/Folder/Folder';
import { newFolder } from 'app/_components/Room/Folder/newFolder';
import { useFormOptions } from 'app/_components/Room/Folder/useFormOptions';
import { AutoArchive } from 'app/_components/Room/Settings/AutoArchive';
import { OptionGroups } from 'app/_components/Room/Settings/OptionGroups';
import { PostListDashboard } from 'app/_components/Room/Settings/PostListDashboard';
import { scrollIntoView } from 'app/_helpers/scrollIntoView';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useEffect, useRef } from 'react';
import { flushSync } from 'react-dom';
import { type RoomEditor, RoomEditorSection, useRoomEditorContext } from './RoomEditorContext';
import { SectionInnerContainer } from './SectionInnerContainer';

const SCROLL_DURATION = 1000;

/** Room for what is missing from a new folder, above the floating save bar. */
const BELOW_NAME = 84;

/** The sections of the room editor, which replace the room's information panel while editing. */
export default function EditSettingsView() {
  const context = useRoomEditorContext();
  const section = context?.scrollToSection;
  const column = useRef<HTMLDivElement>(null);
  // The button that opened the editor is gone, and the focus with it. The pane is still scrolled
  // to where that button was. After a reload, the member may be writing in the drawer by now.
  useEffect(() => {
    if (!column.current) return;
    const isWriting = document.activeElement?.closest('#right-drawer');
    if (!isWriting) column.current.focus({ preventScroll: true });
    scrollIntoView(column.current, { align: 'top', duration: 0 });
  }, []);
  useEffect(() => {
    const element = section && document.getElementById(section);
    if (!element) return;
    element.focus({ preventScroll: true });
    scrollIntoView(element, { align: 'top', offset: 8, duration: SCROLL_DURATION });
  }, [section]);

  if (!context) return null;
  return (
    <Column ref={column} tabIndex={-1}>
      <SectionInnerContainer labelId="details">
        <Details context={context} fullWidth />
      </SectionInnerContainer>
      <SectionInnerContainer labelId="settings">
        <OptionGroups context={context} />
      </SectionInnerContainer>
      <SectionInnerContainer labelId="auto_archive">
        <AutoArchive context={context} />
      </SectionInnerContainer>
      <SectionInnerContainer labelId="default_post_list_and_dashboard" id={RoomEditorSection.pages}>
        <PostListDashboard context={context} />
      </SectionInnerContainer>
      <SectionInnerContainer labelId="add_or_remove_folders" id={RoomEditorSection.folders}>
        <EditFolders context={context} />
      </SectionInnerContainer>
    </Column>
  );
}

function EditFolders({ context }: { context: RoomEditor }) {
  const { state, dispatch, onAssignFolderIds } = context;
  const formOptions = useFormOptions();
  const [firstForm] = formOptions;
  const list = useRef<HTMLDivElement>(null);
  const add = () => {
    if (!firstForm) return;
    const folders = [...onAssignFolderIds([newFolder(firstForm)]), ...state.folders];
    flushSync(() => dispatch({ type: 'updateFolders', folders }));
    const name = list.current?.querySelector('input');
    name?.focus({ preventScroll: true });
    if (name) scrollIntoView(name, { offset: 40, bottomOffset: BELOW_NAME });
  };
  return (
    <div ref={list}>
      <Button
        padded
        rightIcon={faPlus}
        text={<Translate id="add_folder" />}
        disabled={!firstForm}
        onClick={add}
      />
      {state.folders.map((folder) => (
        <Folder key={folder.id} {...{ folder, context, formOptions }} preventScroll />
      ))}
    </div>
  );
}

/** The bottom padding lets the last control scroll clear of the floating save bar. */
const Column = styled.div`
  padding: 0.5rem 0.5rem 3rem;
  outline: none;
`;
