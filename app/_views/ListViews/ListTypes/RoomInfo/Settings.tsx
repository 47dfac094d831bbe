import { getSystemIcon } from 'app/_components/Icon/getSystemIcon';
import { serverPhraseId, Translate } from 'app/_translate';
import { Icon } from 'lib/components/Icon';
import { styled, T6 } from 'lib/styling';
import { useRoomInfoContext } from './RoomInfoContext';

/** The server's summary of the room's settings. */
export function Settings() {
  const { settings } = useRoomInfoContext();
  return (
    <Box>
      {settings.map(({ key, icon, label, count }) => (
        <Line key={key}>
          <Icon icon={getSystemIcon(icon)} />
          <Translate id={serverPhraseId(label)} extraProps={count ? { smart_count: count } : {}} />
        </Line>
      ))}
    </Box>
  );
}

const Box = styled.ul`
  margin: 0;
  padding: 0 0.5rem 0 0;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.neutral[100]};
  color: ${({ theme }) => theme.color.neutral[600]};
`;

const Line = styled(T6.withComponent('li'))`
  display: flex;
  align-items: center;
`;
