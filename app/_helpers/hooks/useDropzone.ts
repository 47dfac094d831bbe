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
import { acceptsFile } from './acceptsFile';
import { useLatest } from './useLatest';

export interface DropzoneOptions {
  /** File types as a file input names them; nothing takes every type. */
  accept?: string | null;
  multiple?: boolean;
  /** The area does not open the file picker. */
  noClick?: boolean;
  /** The area is no button of its own: it holds one, or needs none. */
  noKeyboard?: boolean;
  noDrag?: boolean;
  /** Gets the accepted files of each drop and each choice. */
  onFiles: (files: File[]) => void;
  onFileDialogCancel?: () => void;
}

type RootProps = HTMLAttributes<HTMLElement>;

/** The area's own answer follows the caller's, unless the caller kept the event to itself. */
const after =
  <E extends SyntheticEvent>(caller: ((event: E) => void) | undefined, own: (event: E) => void) =>
  (event: E) => {
    caller?.(event);
    if (!event.isPropagationStopped()) own(event);
  };

/** Dropped folders look like files that can't be read. */
function droppedFiles({ files, items }: DataTransfer) {
  const folders = [...(items ?? [])]
    .filter(({ kind }) => kind === 'file')
    .map((item) => item.webkitGetAsEntry?.()?.isDirectory);
  return [...files].filter((_, index) => !folders[index]);
}

/** An area that takes dropped files and opens the system's file picker, with its hidden input. */
export function useDropzone(options: DropzoneOptions) {
  const { accept, multiple = true, noClick, noKeyboard, noDrag } = options;
  const latest = useLatest(options);
  const inputRef = useRef<HTMLInputElement | null>(null);
  const [isDragActive, setIsDragActive] = useState(false);

  const open = useCallback(() => inputRef.current?.click(), []);

  const take = useCallback(
    (files: File[]) => {
      const accepted = files.filter((file) => acceptsFile(file, latest.current.accept));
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
          // An area inside this one has already taken the files.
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
      // The click that opens the picker must not reach the area, which would open it again.
      onClick: (event) => event.stopPropagation(),
      onChange: ({ currentTarget }) => {
        const files = [...(currentTarget.files ?? [])];
        // The same file can then be chosen once more.
        currentTarget.value = '';
        take(files);
      },
    }),
    [setInput, accept, multiple, take],
  );

  return { getRootProps, getInputProps, isDragActive, open };
}
