import { lazy } from 'app/_helpers/lazy';
import { useTranslate } from 'app/_translate';
import {
  useLazyPenwickSettings,
  usePenwickSettings,
} from 'app/vantor/hooks/settings/query/usePenwickSettings';
import { styled } from 'lib/styling';
import { neutral, white } from 'lib/theme/themed';
import { Suspense, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import type { FormControlWrapperProps } from '../withWrapper';
import { EditorPlaceholder } from './EditorPlaceholder';
import { frameMinHeight, minHeightOf, TOOLBAR_HEIGHT } from './heights';
import type { PenwickEditorProps } from './PenwickEditorProps';
import { MissingEditor, StandIn, type StandInHandle } from './StandIn';

type LazyEditorProps = PenwickEditorProps &
  FormControlWrapperProps & { onMissing: (isMissing: boolean) => void };

const PenwickEditor = lazy<LazyEditorProps>(
  () => import('./PenwickEditor'),
  ({ onMissing }, state) => <MissingEditor {...state} onMissing={onMissing} />,
);

export const preloadEditor = PenwickEditor.preload;

/** Returns a function that loads all the editor waits for, so that it then takes keys at once. */
export function usePrepareEditor() {
  // `allSettled` never rejects, so the returned promise also resolves when one of the loads has
  // failed.
  const { getPenwickSettings } = useLazyPenwickSettings();
  return () => Promise.allSettled([preloadEditor(), getPenwickSettings()]);
}

export interface CustomEditorProps
  extends Omit<PenwickEditorProps, 'customSettings'>,
    Omit<FormControlWrapperProps, 'label'> {
  label?: string;
  /** The form around takes the keys until the editor has loaded. */
  hasStandIn?: boolean;
}

/**
 * Runs its callback once per mount, in a layout effect and thus before the browser paints. As a
 * child of the placeholder it tells when that is really shown.
 */
function OnMount({ run }: { run: () => void }) {
  const mounted = useEffectEvent(run);
  useLayoutEffect(() => mounted(), []);
  return null;
}

/**
 * The lazy-loaded rich-text editor with the organisation's toolbar and palette. A plain text area takes
 * the keys until then.
 */
export function CustomEditor({ hasStandIn = false, ...props }: CustomEditorProps) {
  const { loading, data } = usePenwickSettings();
  // A refetch must not unmount an editor that is in use.
  const [isReady, setIsReady] = useState(!loading);
  // Set while rendering, so React renders again at once with the editor. Nothing sets it back: if
  // `loading` goes true, false, true, this stays true.
  if (!loading && !isReady) setIsReady(true);
  // The editor is rendered only after the settings have arrived. Without this its code would start
  // loading only then, instead of alongside them.
  useEffect(() => {
    void preloadEditor();
  }, []);

  const standIn = useRef<StandInHandle>(null);
  const [isWaiting, setIsWaiting] = useState(false);
  const [isMissing, setIsMissing] = useState(false);
  const loadingLabel = useTranslate({ id: 'loading' });
  const defaultPlaceholder = useTranslate({ id: 'chat_placeholder' });
  const { label, required, padded, marginTop, hideToolbar, toolbarBottom, onReady } = props;
  const { placeholder = defaultPlaceholder } = props;
  const html = props.value || props.defaultValue || '';
  const height = frameMinHeight(minHeightOf(props), hideToolbar);
  const placeholderBox = (
    <EditorPlaceholder {...{ label, required, padded, marginTop }}>
      <Box style={{ minHeight: height }}>
        <OnMount run={() => setIsWaiting(!hasStandIn)} />
      </Box>
    </EditorPlaceholder>
  );
  return (
    <Frame>
      {isReady ? (
        <Suspense fallback={placeholderBox}>
          <PenwickEditor
            {...props}
            customSettings={data}
            onMissing={setIsMissing}
            onReady={(editor) => {
              standIn.current?.moveTo(editor);
              setIsWaiting(false);
              onReady?.(editor);
            }}
          />
        </Suspense>
      ) : (
        placeholderBox
      )}
      {isWaiting && (
        <StandIn
          ref={standIn}
          html={html}
          onChange={(text) => props.onChange?.(text)}
          takesFocus={props.autofocus && !html}
          isAlone={isMissing}
          aria-label={label || placeholder}
          placeholder={html ? loadingLabel : placeholder}
          style={
            isMissing
              ? { height }
              : {
                  inset: 'auto 0 0',
                  width: '100%',
                  height,
                  padding: `${hideToolbar || toolbarBottom ? 8 : TOOLBAR_HEIGHT + 8}px 2rem 0.5rem 0.75rem`,
                  lineHeight: 1.5,
                }
          }
        />
      )}
    </Frame>
  );
}

const Frame = styled.div`
  position: relative;
`;

/** Looks like the editor that will be here. */
const Box = styled.div`
  border-radius: 0.375rem;
  outline: 1px solid ${neutral(300)};
  outline-offset: -1px;
  background: ${white};
`;
