import { faPlus } from '@fortawesome/free-solid-svg-icons';
import { useStepCompleted } from 'app/_components/ActionWizard/ActionWizardContext';
import { Folder } from 'app/_components/Room/Folder/Folder';
import { newFolder } from 'app/_components/Room/Folder/newFolder';
import { useFormOptions } from 'app/_components/Room/Folder/useFormOptions';
import { focusLastGroup } from 'app/_helpers/focusLastGroup';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { useRoomCreatorContext } from '../RoomCreatorContext';
import { Blurb, StepForm } from './layout';

export function Folders({ step }: { step: number }) {
  const context = useRoomCreatorContext();
  const formOptions = useFormOptions();
  const list = useRef<HTMLDivElement>(null);
  useStepCompleted(step, !context?.state.folders.some(({ name }) => name.trim() === ''));
  if (!context) return null;

  const { state, dispatch, selectedTemplate, onAssignFolderIds } = context;
  const [firstForm] = formOptions;
  const form = selectedTemplate.folders?.[0]?.form;
  const next = form ? { form } : firstForm && newFolder(firstForm);
  const add = () => {
    if (!next) return;
    const folders = [...state.folders, ...onAssignFolderIds([next])];
    flushSync(() => dispatch({ type: 'updateFolders', folders }));
    // The folder scrolls into view by itself.
    focusLastGroup(list.current, { preventScroll: true });
  };
  return (
    <Column ref={list}>
      <StepForm>
        <Blurb>
          <Translate id="room_creator_folder_form_blurb" />
        </Blurb>
        {state.folders.map((folder) => (
          <Folder key={folder.id} {...{ folder, context, formOptions }} />
        ))}
      </StepForm>
      <AddButton
        secondary
        width="auto"
        rightIcon={faPlus}
        text={<Translate id="add_folder" />}
        disabled={!next}
        onClick={add}
      />
    </Column>
  );
}

const Column = styled.div`
  display: grid;
  grid-template: 1fr auto / minmax(0, 1fr);
  min-height: 100%;
`;

const AddButton = styled(Button)`
  position: sticky;
  bottom: 0;
  z-index: 2;
  margin: 0 0.25rem 0 auto;
  padding-left: 0.75rem;
`;
