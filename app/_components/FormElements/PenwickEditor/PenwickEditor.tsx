import { useErrorSnackbar } from 'app/_components/ToastNotifications/useErrorSnackbar';
import { useDebouncedWidth } from 'app/_helpers/hooks/useDebouncedWidth';
import { useLatest } from 'app/_helpers/hooks/useLatest';
import { showCaret } from 'app/_helpers/scrollIntoView';
import { Translate, useTranslate } from 'app/_translate';
import { useNativeContext } from 'app/native/NativeContext';
import { isNative } from 'lib/bridge';
import { isMobileDevice } from 'lib/device';
import {
  type FocusEvent,
  memo,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { flushSync } from 'react-dom';
import { useFieldLabel } from '../FieldLabelContext';
import { type ControlProps, withWrapper } from '../withWrapper';
import { useAutoComplete } from './autoComplete/useAutoComplete';
import { beautify } from './beautify';
import { CodeView } from './CodeView';
import { ExpandIcon, FullScreenIcon } from './cornerIcons';
import { frameMinHeight, maxHeightOf, minHeightOf } from './heights';
import { insertImageFiles } from './images';
import type { PenwickEditorProps } from './PenwickEditorProps';
import { CodePasteFormatter } from './paste/CodePasteFormatter';
import { ContentPasteFormatter } from './paste/ContentPasteFormatter';
import { ImagePasteFormatter } from './paste/ImagePasteFormatter';
import { ImageClickPopup } from './popups/ImageClickPopup';
import {
  Content,
  FocusBorder,
  Notice,
  Placeholder,
  Scroller,
  StyledEditorContainer,
} from './StyledEditorContainer';
import { moveSelection, placeOf, type SelectionPlace } from './selectionPlace';
import { Toolbar } from './toolbar/Toolbar';
import { getToolbarButtons, toolbarSizeOf } from './toolbar/toolbarButtons';
import { useEditor } from './useEditor';
import { WRAPPER_CLASS } from './useEditorEvent';
import { useEnterKey } from './useEnterKey';

const RESIZE_DEBOUNCE_MS = 200;

function EditorControl({
  ref,
  label,
  required,
  fullWidth,
  onError,
  ...props
}: PenwickEditorProps & ControlProps) {
  const defaultPlaceholder = useTranslate({ id: 'chat_placeholder' });
  const { placeholder = defaultPlaceholder, pluginConfig, customSettings } = props;
  const { toolbarBottom, hideToolbar, fullScreen } = props;
  const { host, content, isEmpty, isReadOnly, code, setCode, editCode, focusText, flush, replace } =
    useEditor(props);
  const editor = content?.editor;
  const { onMentionSelect, onHashtagSelect, roomId } = props;
  const menu = useAutoComplete({
    editor,
    onMentionSelect,
    onHashtagSelect,
    roomId,
    disableAutoComplete: props.disableAutocomplete,
  });
  useEnterKey(content, props, menu);

  const latest = useLatest(props);
  const { adjustStatusBarOverlay } = useNativeContext();
  const { ref: frame, width } = useDebouncedWidth<HTMLDivElement>(RESIZE_DEBOUNCE_MS);
  const codeView = useRef<HTMLTextAreaElement>(null);
  const [isFocused, setIsFocused] = useState(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const isCodeView = code !== undefined;

  const focus = () => {
    if (codeView.current) codeView.current.focus();
    else focusText();
  };
  useImperativeHandle(ref, () => ({ focus, flush }));
  const reportReady = useEffectEvent(() => props.onReady?.({ focus, flush }));
  useEffect(() => {
    if (content) reportReady();
  }, [content]);

  const labelId = useFieldLabel();
  useEffect(() => {
    const area = editor?.editor;
    if (!area) return;
    area.setAttribute('aria-label', placeholder);
    area.setAttribute('aria-placeholder', placeholder);
    area.setAttribute('aria-required', String(Boolean(required)));
    if (labelId) area.setAttribute('aria-labelledby', labelId);
  }, [editor, labelId, placeholder, required]);

  const { enqueueError } = useErrorSnackbar();
  const refusal = useTranslate({ id: 'editor_refused_step' });
  const onRefuse = useEffectEvent(() => enqueueError(refusal));
  useEffect(() => {
    editor?.e.on('refuseStep', () => onRefuse());
  }, [editor]);

  const toggleCodeView = async () => {
    if (!content) return;
    const next = isCodeView ? undefined : await beautify(flush);
    flush();
    flushSync(() => setCode(next));
    focus();
  };
  const onImageInsert = (images: HTMLImageElement[]) => {
    adjustStatusBarOverlay();
    content?.addImages(images);
    latest.current.onImageInsert?.(images);
  };
  const onBlur = ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (currentTarget.contains(relatedTarget)) return;
    setIsFocused(false);
    flush();
  };
  // A layout effect, because the selection goes with the elements.
  useLayoutEffect(
    () => () => {
      if (editor) latest.current.onLeave?.(placeOf(editor));
    },
    [editor, latest],
  );
  /** Where the selection was when the full-screen editor closed. */
  const returnedFrom = useRef<SelectionPlace>(undefined);
  const returnToPlace = () => {
    if (!editor || !returnedFrom.current) return;
    moveSelection(editor, returnedFrom.current);
    requestAnimationFrame(() => {
      if (document.activeElement === editor.editor) showCaret();
    });
  };

  const imageEnabled = pluginConfig?.imageEnabled !== false && !isNative();
  // Stored with its blob URL, an image from the device would show for nobody else.
  const canUpload = imageEnabled && Boolean(props.onImageInsert);
  const layouts = getToolbarButtons({ ...pluginConfig, imageEnabled }, customSettings);
  const sizing = { ...props, isExpanded, isMobileDevice: isMobileDevice() };
  const minHeight = minHeightOf(sizing);
  const toolbar = editor && !hideToolbar && !isReadOnly && (
    <Toolbar
      editor={editor}
      layout={layouts[toolbarSizeOf(width)]}
      customColors={customSettings?.customColors}
      isAtBottom={toolbarBottom}
      // From the field above, Tab leads into the text. From there, Shift+Tab leads to the tools.
      isReachable={toolbarBottom || isFocused}
      isCodeView={isCodeView}
      onToggleCodeView={isCodeView && content.isPage(code) ? undefined : toggleCodeView}
      onImageFiles={
        canUpload ? (files) => onImageInsert(insertImageFiles(editor, files)) : undefined
      }
    />
  );
  return (
    <StyledEditorContainer
      ref={frame}
      className={isFocused ? `${WRAPPER_CLASS} focused` : WRAPPER_CLASS}
      minHeight={minHeight}
      maxHeight={maxHeightOf(sizing)}
      fullscreen={fullScreen}
      style={{ minHeight: frameMinHeight(minHeight, hideToolbar) }}
      onFocus={() => setIsFocused(true)}
      onBlur={onBlur}
      onClick={adjustStatusBarOverlay}
    >
      {!toolbarBottom && toolbar}
      {isReadOnly && (
        <Notice>
          <Translate id="editor_read_only" />
        </Notice>
      )}
      {/* Some browsers would stop at it before the text, which has the focus as it scrolls. */}
      <Scroller tabIndex={-1}>
        {isEmpty && !isCodeView && <Placeholder aria-hidden>{placeholder}</Placeholder>}
        <Content ref={host} hidden={isCodeView} />
        {isCodeView && <CodeView ref={codeView} code={code} onChange={editCode} />}
      </Scroller>
      {toolbarBottom && toolbar}
      {toolbarBottom ? (
        <ExpandIcon isExpanded={isExpanded} onClick={() => setIsExpanded(!isExpanded)} />
      ) : (
        <FullScreenIcon
          fullScreen={fullScreen}
          getEditorProps={() => ({
            ...props,
            value: flush(),
            defaultValue: undefined,
            selection: editor && placeOf(editor),
            onLeave: (selection) => {
              returnedFrom.current = selection;
              returnToPlace();
            },
            onReady: undefined,
            onChange: (html) => {
              replace(html);
              returnToPlace();
            },
            onImageInsert: canUpload ? onImageInsert : undefined,
            // This editor reports removed images when it takes over the text.
            onImageRemove: undefined,
            // The dialog keeps the props that it was opened with, so look these up on each call.
            onMentionSelect: (member) => latest.current.onMentionSelect?.(member),
            onHashtagSelect: (hashtag) => latest.current.onHashtagSelect?.(hashtag),
          })}
        />
      )}
      {isFocused && !fullScreen && <FocusBorder className="fr-focus-border-box" />}
      {editor && (
        <>
          <CodePasteFormatter editor={editor} />
          {props.enableRoomImagePasteFormatter && (
            <ImagePasteFormatter editor={editor} roomId={props.roomId} />
          )}
          <ContentPasteFormatter
            editor={editor}
            keepsImages={imageEnabled}
            onImageInsert={canUpload ? onImageInsert : undefined}
          />
          <ImageClickPopup editor={editor} />
        </>
      )}
    </StyledEditorContainer>
  );
}

/** The rich-text control. Screens use `CustomEditor`, which lazy-loads it. */
const PenwickEditor = memo(withWrapper<PenwickEditorProps>(EditorControl));
export default PenwickEditor;
