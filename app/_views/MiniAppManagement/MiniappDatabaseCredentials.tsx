/*
 * Shows a mini app's database connection values as copyable texts in a read-only dialog. The
 * values come from resourcesOf(), and the rows follow the order of FIELDS.
 */
import { PreFormattedWithCopy } from 'app/_components/FormElements/PreFormattedWithCopy';
import { Actions, CancelAction } from 'app/_components/Modals/modalBodies/actions';
import { type PhraseId, Translate } from 'app/_translate';
import type { MiniApp } from 'app/vantor/hooks/miniApps/query/useMiniApps';
import { Scroller } from './dialogParts';
import { resourcesOf } from './miniAppRecord';

/**
 * Pairs a label's phrase id with the property to read, and the two can differ: 'url' labels
 * database_url. The property name 'password' also decides which row is treated as a password.
 */
const FIELDS: [PhraseId, string][] = [
  ['url', 'database_url'],
  ['port', 'database_port'],
  ['username', 'username'],
  ['password', 'password'],
  ['database_name', 'database_name'],
];

/** How to connect to a mini app's database. */
export default function MiniappDatabaseCredentials({
  data,
  closeModal,
}: {
  data: MiniApp;
  closeModal: () => void;
}) {
  // A field that is null or undefined becomes an empty text, while a number such as 5432 becomes
  // '5432'.
  const { database } = resourcesOf(data);
  return (
    <>
      <Scroller>
        {FIELDS.map(([labelId, field]) => (
          <PreFormattedWithCopy
            key={field}
            padded
            label={<Translate id={labelId} />}
            text={String(database[field] ?? '')}
            isPassword={field === 'password'}
          />
        ))}
      </Scroller>
      <Actions>
        <CancelAction text={<Translate id="close" />} onClick={closeModal} />
      </Actions>
    </>
  );
}
