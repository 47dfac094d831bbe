import { PrettiedJsonContainer } from 'app/_components/elements/PrettiedJsonContainer';
import { dayjs } from 'app/_helpers/dayjs';
import { styled, T5, T6 } from 'lib/styling';

const keysToIgnore = ['__typename', 'id'];

const TIMESTAMP = /^\d{10}$/;

/** Numbers of ten digits are times in Unix seconds. */
const textOf = (value: unknown) =>
  TIMESTAMP.test(String(value))
    ? dayjs.unix(Number(value)).format('MM/DD/YYYY, h:mm:ss A')
    : String(value);

/** All fields of one row of a grid. */
export default function ExpandedGridRowModalBoday({ rowData }: { rowData: object }) {
  return (
    <Box>
      {Object.entries(rowData)
        .filter(([key]) => !keysToIgnore.includes(key))
        .map(([key, value]) => (
          <div key={key}>
            <T5 as="h2">{key.charAt(0).toUpperCase() + key.slice(1)}: </T5>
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
