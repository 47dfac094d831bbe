import { lazy } from 'app/_helpers/lazy';
import {
  useLazyPenwickSettings,
  usePenwickSettings,
} from 'app/vantor/hooks/settings/query/usePenwickSettings';
import { Spinner } from 'lib/components/Spinner';
import { type ReactNode, Suspense, useEffect, useState } from 'react';
import type { FormControlWrapperProps } from '../withWrapper';
import { EditorPlaceholder } from './EditorPlaceholder';
import { frameMinHeight, minHeightOf } from './heights';
import type { PenwickEditorProps } from './PenwickEditorProps';

const PenwickEditor = lazy(() => import('./PenwickEditor'));

export const preloadEditor = PenwickEditor.preload;

/** Returns a function that loads all the editor waits for, so that it then takes keys at once. */
export function usePrepareEditor() {
  const { getPenwickSettings } = useLazyPenwickSettings();
  return () => Promise.allSettled([preloadEditor(), getPenwickSettings()]);
}

export type CustomEditorProps = Omit<PenwickEditorProps, 'customSettings'> &
  FormControlWrapperProps;

/** The lazy-loaded rich-text editor with the organisation's toolbar and palette. */
export function CustomEditor(props: CustomEditorProps) {
  const { loading, data } = usePenwickSettings();
  // A refetch must not unmount an editor that is in use.
  const [isReady, setIsReady] = useState(!loading);
  if (!loading && !isReady) setIsReady(true);
  useEffect(() => {
    void preloadEditor();
  }, []);

  const minHeight = frameMinHeight(minHeightOf(props), props.hideToolbar);
  const { label, required, padded, marginTop } = props;
  const wrap = (content: ReactNode) => (
    <EditorPlaceholder {...{ label, required, padded, marginTop }}>{content}</EditorPlaceholder>
  );
  if (!isReady) return wrap(<Spinner size={30} isRelative noPadding style={{ minHeight }} />);
  return (
    <Suspense fallback={wrap(<div style={{ minHeight }} />)}>
      <PenwickEditor {...props} customSettings={data} />
    </Suspense>
  );
}
