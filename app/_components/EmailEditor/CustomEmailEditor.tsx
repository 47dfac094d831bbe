import {
  faArrowDown,
  faArrowUp,
  faClone,
  faEye,
  faRotateLeft,
  faRotateRight,
  faSliders,
  faTrashCan,
} from '@fortawesome/free-solid-svg-icons';
import { DialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { PendingInputsContext, useFinishOnSave } from 'app/_helpers/unsavedWork/pendingInputs';
import { Translate } from 'app/_translate';
import { styled } from 'lib/styling';
import { defaultTheme } from 'lib/theme/theme';
import { neutral } from 'lib/theme/themed';
import {
  type Ref,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { labelOf } from './blockTypes';
import { Canvas } from './Canvas';
import { Section, Title, ToolButton, Tools } from './controls';
import type { Design, DisplayMode, Values } from './design';
import { createDesignEditor, type EmailEditor } from './designEditor';
import * as edits from './designEdits';
import { Palette } from './Palette';
import { BlockProperties, BoxProperties, PageProperties } from './Properties';
import { TemplatePreview } from './TemplatePreview';

interface CustomEmailEditorProps {
  ref?: Ref<EmailEditor>;
  editorId?: string;
  onReady?: (editor: EmailEditor) => void;
  minHeight?: string;
  displayMode?: DisplayMode;
}

/** Edits the design of an e-mail or a page: rows of columns of blocks. */
export default function CustomEmailEditor({
  ref,
  editorId,
  onReady,
  minHeight,
  displayMode = 'email',
}: CustomEmailEditorProps) {
  const [editor] = useState(() => createDesignEditor(displayMode));
  const { design, past, future, uploadImage } = useSyncExternalStore(
    editor.subscribe,
    editor.getState,
  );
  useImperativeHandle(ref, () => editor.api, [editor]);
  const reportReady = useEffectEvent(() => onReady?.(editor.api));
  useEffect(() => reportReady(), []);

  useFinishOnSave(() => editor.pendingInputs.finish());
  const [selectedId, select] = useState<string>();
  const [isPreview, setIsPreview] = useState(false);
  const pageButton = useRef<HTMLButtonElement>(null);
  // Undo may have removed the selected element; the page is selected then.
  const { row, column, block } = edits.locate(design, selectedId);
  const node = block ?? column ?? row;
  const id = node?.id;

  function add(change: (design: Design) => Design) {
    const { before, after } = editor.edit(change);
    select(edits.addedId(before, after));
  }
  const form = {
    values: (node ?? design.body)?.values ?? {},
    uploadImage,
    onChange: (values: Values) =>
      editor.edit((latest) => edits.setValues(latest, id, values), `${id} ${Object.keys(values)}`),
  };
  const moves = (step: edits.Step) => ({
    'aria-disabled': edits.move(design, id, step) === design,
    onClick: () => editor.edit((latest) => edits.move(latest, id, step)),
  });
  const actions = (
    <>
      <ToolButton label="design_move_up" icon={faArrowUp} {...moves(-1)} />
      <ToolButton label="design_move_down" icon={faArrowDown} {...moves(1)} />
      <ToolButton
        label="design_duplicate"
        icon={faClone}
        onClick={() => add((latest) => edits.duplicate(latest, id))}
      />
      <ToolButton
        label="delete"
        icon={faTrashCan}
        onClick={() => {
          editor.edit((latest) => edits.remove(latest, id));
          pageButton.current?.focus();
        }}
      />
    </>
  );

  function properties() {
    if (block) {
      return (
        <Section title={labelOf(block)} actions={actions}>
          <BlockProperties key={id} block={block} {...form} />
        </Section>
      );
    }
    if (node) {
      return (
        <Section title={column ? 'design_column' : 'design_row'} actions={!column && actions}>
          <BoxProperties key={id} {...form} />
        </Section>
      );
    }
    return (
      <Section title="design_page">
        <PageProperties isEmail={displayMode === 'email'} {...form} />
      </Section>
    );
  }

  return (
    <Layout id={editorId} style={{ minHeight }}>
      <Toolbar>
        <Title id={use(DialogTitleId)}>
          <Translate id="design_editor" />
        </Title>
        <ToolButton
          label="design_undo"
          icon={faRotateLeft}
          aria-disabled={!past.length}
          onClick={editor.undo}
        />
        <ToolButton
          label="design_redo"
          icon={faRotateRight}
          aria-disabled={!future.length}
          onClick={editor.redo}
        />
        <ToolButton
          label="design_preview"
          icon={faEye}
          aria-pressed={isPreview}
          onClick={() => setIsPreview(!isPreview)}
        />
        <ToolButton
          ref={pageButton}
          label="design_page"
          icon={faSliders}
          aria-pressed={!node}
          onClick={() => select(undefined)}
        />
      </Toolbar>
      <Stage>
        <Paper>
          {isPreview ? (
            <TemplatePreview displayMode={displayMode} designTemplate={design} />
          ) : (
            <Canvas design={design} selected={id} onSelect={select} />
          )}
        </Paper>
      </Stage>
      <Panel>
        <Palette
          displayMode={displayMode}
          onAddBlock={(added) => add((latest) => edits.addBlock(latest, id, added))}
          onAddRow={(cells) => add((latest) => edits.addRow(latest, id, cells))}
        />
        <PendingInputsContext value={editor.pendingInputs}>{properties()}</PendingInputsContext>
      </Panel>
    </Layout>
  );
}

const Layout = styled.div`
  display: grid;
  grid-template: auto minmax(0, 1fr) / minmax(0, 1fr) min(26rem, 50%);
  height: 100%;
  color: ${neutral(600)};
  @media ${({ theme }) => theme.mediaBreakpoints.mobile} {
    grid-template: auto minmax(0, 2fr) minmax(0, 3fr) / minmax(0, 1fr);
  }
`;

const Toolbar = styled(Tools)`
  grid-column: 1 / -1;
  padding: 0.5rem 1rem;
  border-bottom: 1px solid ${neutral(200)};
`;

const Stage = styled.div`
  overflow-y: auto;
  padding: min(2rem, 3%);
  background: ${neutral(50)};
`;

/** White in the dark theme too. */
const Paper = styled.div`
  background: ${defaultTheme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Panel = styled.div`
  overflow-y: auto;
  border-left: 1px solid ${neutral(200)};
`;
