/*
 * Lists the fields of a grid row under headings, in the order of the object's entries. Objects are
 * shown as formatted JSON and other values as text, with Unix times made readable.
 */
import { PrettiedJsonContainer } from 'app/_components/elements/PrettiedJsonContainer';
import { dayjs } from 'app/_helpers/dayjs';
import { formatDate } from 'app/_helpers/localDate';
import type { PhraseId } from 'app/_translate';
import { useTranslation } from 'app/_translate/TranslationContext';
import { styled, T5, T6 } from 'lib/styling';

const keysToIgnore = ['__typename', 'id'];

/** Headings that we know. Any other is the field's own name. */
const headingIds: Partial<Record<string, PhraseId>> = {
  userId: 'audit_field_user_id',
  action: 'action',
  object: 'option',
  logData: 'audit_field_log_data',
  timestamp: 'audit_timestamp',
};

/**
 * Matches the whole text, so a time in milliseconds, with 13 digits, stays a plain number. A
 * string of ten digits is taken for a time as well.
 */
const TIMESTAMP = /^\d{10}$/;

/** Numbers of ten digits are times in Unix seconds. */
const textOf = (value: unknown) =>
  TIMESTAMP.test(String(value))
    ? formatDate(dayjs.unix(Number(value)), 'MM/DD/YYYY, h:mm:ss A')
    : String(value);

/** All fields of one row of a grid. */
export default function ExpandedGridRowModalBoday({ rowData }: { rowData: object }) {
  const { translate } = useTranslation();
  // A field without a known heading gets its own name with a capital: "roomName" becomes
  // "RoomName".
  const headingOf = (key: string) => {
    const id = headingIds[key];
    return id ? translate(id) : key.charAt(0).toUpperCase() + key.slice(1);
  };
  // The type of null is "object" too, so it goes to the JSON view, as arrays do.
  return (
    <Box>
      {Object.entries(rowData)
        .filter(([key]) => !keysToIgnore.includes(key))
        .map(([key, value]) => (
          <div key={key}>
            <T5 as="h2">{headingOf(key)}: </T5>
            {typeof value === 'object' ? (
              <PrettiedJsonContainer value={value} />
            ) : (
              <T6 as="p">{textOf(value)}</T6>
            )}
          </div>
        ))}
    </Box>
  );
}

/**
 * Breaks long words such as ids anywhere, so they stay within the dialog.
 */
const Box = styled.div`
  display: grid;
  gap: 1rem;
  width: 32rem;
  max-width: calc(100vw - 3rem);
  overflow-wrap: anywhere;
  h2,
  p {
    margin: 0;
  }
`;
