import { useEditedRecord } from 'app/_components/EditedRecord/useEditedRecord';
import { Select } from 'app/_components/FormElements/Select';
import { Translate } from 'app/_translate';
import { AppLinksSettings } from 'app/plugins/HomeFeedApps/AppLinksSettings';
import { Button } from 'lib/components/Button';
import {
  DEFAULT_POSITION,
  SidebarLinks as LinksView,
} from '../../HomePage/contentTypes/SidebarLinks';
import { useBlocks } from '../useBlocks';
import { type BlockEditorProps, EditActions, EditButton } from '../withBuildComponentWrapper';
import { useEditState } from './useEditState';

const positionOptions = [
  { value: 'space-around', label: <Translate id="home_page_space_around" /> },
  { value: 'center', label: <Translate id="home_page_center" /> },
  { value: 'flex-start', label: <Translate id="home_page_left" /> },
  { value: 'flex-end', label: <Translate id="home_page_right" /> },
] as const;

export function SidebarLinks(block: BlockEditorProps) {
  const { isEditing, editButton, start, stop } = useEditState();
  if (isEditing) return <LinksForm {...block} onClose={stop} />;
  return (
    <>
      {/* Inert, because following a link would leave the form. */}
      <div inert>
        <LinksView {...block} />
      </div>
      {!block.links?.length && (
        <Button tertiary center text={<Translate id="home_page_add_links" />} onClick={start} />
      )}
      <EditButton ref={editButton} onClick={start} />
    </>
  );
}

function LinksForm({ blockId, onClose, ...stored }: BlockEditorProps & { onClose: () => void }) {
  const { updateProps } = useBlocks();
  const { links = [], position = DEFAULT_POSITION } = stored;
  const { fields, edit } = useEditedRecord(
    { links, position },
    { name: `links of block ${blockId}` },
  );

  function done() {
    updateProps(blockId, () => fields);
    onClose();
    return true;
  }
  return (
    <>
      <Select
        autoFocus
        label={<Translate id="home_page_position" />}
        options={positionOptions}
        value={fields.position}
        onChange={({ target }) =>
          edit({ position: positionOptions.find(({ value }) => value === target.value)?.value })
        }
      />
      <AppLinksSettings {...fields} onChange={(next) => edit({ links: next })} />
      <EditActions onCancel={onClose} onDone={done} />
    </>
  );
}
