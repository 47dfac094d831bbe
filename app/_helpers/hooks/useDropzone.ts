import {
  type DragEvent,
  type HTMLAttributes,
  type InputHTMLAttributes,
  type KeyboardEvent,
  type SyntheticEvent,
  useCallback,
  useRef,
  useState,
} from 'react';
import { useLatest } from './useLatest';

/** Whether a file matches a file input's `accept` attribute. An empty one accepts every file. */
function acceptsFile({ name, type }: Pick<File, 'name' | 'type'>, accept?: string | null) {
  if (!accept) return true;
  return accept
    .toLowerCase()
    .split(',')
    .map((entry) => entry.trim())
    .some((entry) => {
      if (entry.startsWith('.')) return name.toLowerCase().endsWith(entry);
      if (entry.endsWith('/*')) return type.toLowerCase().startsWith(entry.slice(0, -1));
      return type.toLowerCase() === entry;
    });
}

export interface DropzoneOptions {
  /** Same format as a file input's `accept`; empty accepts every type. */
  accept?: string | null;
  multiple?: boolean;
  /** Clicking the dropzone does not open the file picker. */
  noClick?: boolean;
  /** No button role or key handling, e.g. because the dropzone contains its own button. */
  noKeyboard?: boolean;
  noDrag?: boolean;
  /** Called with the accepted files of each drop or picker selection. */
  onFiles: (files: File[]) => void;
  /** Called with the files whose type is not accepted, if there are any. */
  onRefused?: (files: File[]) => void;
  onFileDialogCancel?: () => void;
}

type RootProps = HTMLAttributes<HTMLElement>;

/** Runs the caller's handler, then the dropzone's own, unless the caller stopped propagation. */
const after =
  <E extends SyntheticEvent>(caller: ((event: E) => void) | undefined, own: (event: E) => void) =>
  (event: E) => {
    caller?.(event);
    if (!event.isPropagationStopped()) own(event);
  };

/** Filters out dropped folders, which appear as unreadable files. */
function droppedFiles({ files, items }: DataTransfer) {
  const folders = [...(items ?? [])]
    .filter(({ kind }) => kind === 'file')
    .map((item) => item.webkitGetAsEntry?.()?.isDirectory);
  return [...files].filter((_, index) => !folders[index]);
}

/** Props for a dropzone that also opens the system file picker, and for its hidden input. */
export function useDropzone(options: DropzoneOptions) {
  const { accept, multiple = true, noClick, noKeyboard, noDrag } = options;
  const latest = useLatest(options);
  const inputRef = useRef<HTMLInputElement | null>(null);
  const [isDragActive, setIsDragActive] = useState(false);

  const open = useCallback(() => inputRef.current?.click(), []);

  const take = useCallback(
    (files: File[]) => {
      const accepted = files.filter((file) => acceptsFile(file, latest.current.accept));
      const refused = files.filter((file) => !accepted.includes(file));
      if (refused.length > 0) latest.current.onRefused?.(refused);
      latest.current.onFiles(latest.current.multiple === false ? accepted.slice(0, 1) : accepted);
    },
    [latest],
  );

  const getRootProps = useCallback(
    (own: RootProps = {}): RootProps => {
      const props = { ...own };
      if (!noClick) props.onClick = after(own.onClick, open);
      if (!noClick && !noKeyboard) {
        props.role = 'button';
        props.tabIndex = 0;
        props.onKeyDown = after(own.onKeyDown, (event: KeyboardEvent) => {
          if (event.target !== event.currentTarget || !['Enter', ' '].includes(event.key)) return;
          event.preventDefault();
          open();
        });
      }
      if (!noDrag) {
        const hover = (event: DragEvent) => {
          if (!event.dataTransfer.types.includes('Files')) return;
          event.preventDefault();
          setIsDragActive(true);
        };
        props.onDragEnter = after(own.onDragEnter, hover);
        props.onDragOver = after(own.onDragOver, hover);
        props.onDragLeave = after(own.onDragLeave, ({ currentTarget, relatedTarget }) => {
          if (!currentTarget.contains(relatedTarget as Node | null)) setIsDragActive(false);
        });
        props.onDrop = after(own.onDrop, (event: DragEvent) => {
          setIsDragActive(false);
          // A nested dropzone has already handled the drop.
          if (event.isDefaultPrevented() || !event.dataTransfer.types.includes('Files')) return;
          event.preventDefault();
          take(droppedFiles(event.dataTransfer));
        });
      }
      return props;
    },
    [noClick, noKeyboard, noDrag, open, take],
  );

  const setInput = useCallback(
    (input: HTMLInputElement | null) => {
      inputRef.current = input;
      const onCancel = () => latest.current.onFileDialogCancel?.();
      // React has no handler for this event of file inputs.
      input?.addEventListener('cancel', onCancel);
      return () => input?.removeEventListener('cancel', onCancel);
    },
    [latest],
  );

  const getInputProps = useCallback(
    (): InputHTMLAttributes<HTMLInputElement> & { ref: typeof setInput } => ({
      ref: setInput,
      type: 'file',
      accept: accept ?? undefined,
      multiple,
      hidden: true,
      // The click that opens the picker must not bubble to the root, which would open it again.
      onClick: (event) => event.stopPropagation(),
      onChange: ({ currentTarget }) => {
        const files = [...(currentTarget.files ?? [])];
        // Reset, so that picking the same file again fires another change event.
        currentTarget.value = '';
        take(files);
      },
    }),
    [setInput, accept, multiple, take],
  );

  return { getRootProps, getInputProps, isDragActive, open };
}
