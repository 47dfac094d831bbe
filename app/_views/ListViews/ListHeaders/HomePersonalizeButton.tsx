import { faWandMagicSparkles } from '@fortawesome/free-solid-svg-icons';
import { useHistory } from 'app/_helpers/history';
import { useTranslate } from 'app/_translate';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { Button } from 'lib/ui';

/** Opens the member's settings for the current list. */
export function HomePersonalizeButton({ noText = false }: { noText?: boolean }) {
  const { push, location } = useHistory();
  const { data: user } = useUser();
  const label = useTranslate({ id: 'personalize' });
  const section = location.pathname.includes('notifications') ? 'notifications' : 'homefeed';
  return (
    <Button
      quaternary
      width={noText ? 'auto' : undefined}
      text={noText ? '' : label}
      aria-label={label}
      rightIcon={faWandMagicSparkles}
      onClick={() => void push(`/members/${user?.id}/profile#${section}`)}
    />
  );
}
