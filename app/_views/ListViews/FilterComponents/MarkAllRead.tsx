import { faCheckDouble } from '@fortawesome/free-solid-svg-icons';
import { announce } from 'app/_helpers/announce';
import { Translate, useTranslate } from 'app/_translate';
import { useMarkAllRead } from 'app/vantor/hooks/posts/mutations/useMarkAllRead';
import { styled } from 'lib/styling';
import { Button } from 'lib/ui';
import type { MarkAllReadType } from './MarkAllReadType';

interface MarkAllReadProps {
  type: MarkAllReadType;
  roomId?: string;
}

/** Marks a whole list as read. The list updates by subscription; on failure the button stays. */
export function MarkAllRead({ type, roomId = '' }: MarkAllReadProps) {
  const { markAllRead, loading } = useMarkAllRead({ type, roomId });
  const success = useTranslate({ id: 'marked_all_read' });
  const markAndSaySo = async () => {
    await markAllRead();
    announce(success);
  };
  return (
    <OneLine
      tertiary
      withBorder
      width="auto"
      text={<Translate id="mark_all_read" />}
      loading={loading}
      rightIcon={loading ? null : faCheckDouble}
      onClick={markAndSaySo}
    />
  );
}

const OneLine = styled(Button)`
  flex: none;
  padding-left: 0.75rem;
  white-space: nowrap;
`;
