/*
 * Holds what the edit and delete dialogs share about the folders of a form: the list, the count
 * and its word, the warning and the links. The functions take a loaded form, so callers wait for
 * the data first. FolderLinks draws what it is given and leaves the filtering to `liveFoldersOf`.
 */
import { faChevronRight, faTriangleExclamation } from '@fortawesome/free-solid-svg-icons';
import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { useDialogTitleId } from 'app/_components/Modals/DialogTitleId';
import { scrollHeight } from 'app/_components/Modals/scrollHeight';
import { announced } from 'app/_helpers/announce';
import type { TranslateFunction } from 'app/_translate/translator';
import type { useFormWithFolders } from 'app/vantor/hooks/forms/query/useFormWithFolders';
import { Glyph } from 'lib/components/Glyph';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import type { ReactNode } from 'react';
import { Link } from 'react-router-dom';

/**
 * Taken from the hook's result, so it follows the query when that changes.
 */
type FormWithFolders = NonNullable<ReturnType<typeof useFormWithFolders>['data']>;

/**
 * Missing folders count as none. A form whose folders are all deleted therefore counts as unused:
 * it can be deleted, and it opens for editing without a warning.
 */
export const liveFoldersOf = ({ folders }: FormWithFolders) =>
  (folders ?? []).filter(({ deleted }) => !deleted);

export const folderCountOf = ({ folders }: FormWithFolders) => folders?.length ?? 0;

/**
 * Gives the word alone. Callers write the number themselves, as one of them shortens it to "50+".
 */
export const folderWord = (translate: TranslateFunction, count: number) =>
  translate('folder_smart_count', { smart_count: count });

/** Describes the dialog. It loads, so it comes too late to be read out with the dialog's name. */
export const Warning = ({ children }: { children: ReactNode }) => (
  <WarningRow id={useDialogTitleId()} ref={announced}>
    <Icon icon={faTriangleExclamation} />
    <T6>{children}</T6>
  </WarningRow>
);

interface FolderLinksProps {
  folders: ReturnType<typeof liveFoldersOf>;
  /**
   * Runs on the click that also follows the link. Both dialogs pass their `closeModal`, so they
   * don't stay open over the folder.
   */
  onFollow: () => void;
}

/** Links to the folders that use a form. */
export const FolderLinks = ({ folders, onFollow }: FolderLinksProps) => (
  <List>
    {folders.map(({ id, name, room }) => (
      <li key={id}>
        <FolderLink to={`/rooms/${room.id}?folder=${id}`} onClick={onFollow}>
          {room.iconUrl && <IconImageSvgPreview src={room.iconUrl} size={64} border="square" />}
          <Name>
            {room.name} &gt; {name}
          </Name>
          <Glyph icon={faChevronRight} />
        </FolderLink>
      </li>
    ))}
  </List>
);

const WarningRow = styled.div`
  display: flex;
  align-items: center;
  gap: 0.25rem;
  margin-bottom: 0.75rem;
`;

/**
 * Scrolls by itself, so a long list doesn't push the dialog's buttons out of reach.
 */
const List = styled.ul`
  margin: 0;
  padding: 0;
  max-height: ${scrollHeight('20rem')};
  overflow-y: auto;
  list-style: none;
`;

const FolderLink = styled(Link)`
  display: flex;
  align-items: center;
  gap: 0.5rem;
  box-sizing: border-box;
  margin-bottom: 0.25rem;
  padding: 0.25rem 0.5rem;
  min-height: 2.5rem;
  border-radius: 0.375rem;
  background: ${neutral(100)};
  color: ${neutral(700)};
  text-decoration: none;
  &:hover {
    background: ${neutral(200)};
  }
`;

/**
 * Takes the room between icon and arrow. Long names break instead of pushing the arrow out.
 */
const Name = styled(T6)`
  flex: 1;
  min-width: 0;
  overflow-wrap: anywhere;
`;
