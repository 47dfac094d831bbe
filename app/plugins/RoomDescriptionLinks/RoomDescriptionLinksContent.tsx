/*
 * Renders two links to the search screen with its filters filled in for the current user: one by
 * author, one by `cc`. Both share the same form and room filters.
 */
import { useTranslation } from 'app/_translate/TranslationContext';
import { routes } from 'app/navigation/routes';
import { useUser } from 'app/vantor/hooks/user/query/useUser';
import { styled } from 'lib/styling';
import { brandTextColor } from 'lib/theme/readableOn';
import { Link } from 'react-router-dom';

interface RoomDescriptionLinksContentProps {
  roomId: number;
  formId?: number;
}

export default function RoomDescriptionLinksContent({
  roomId,
  formId,
}: RoomDescriptionLinksContentProps) {
  const { translate } = useTranslation();
  const { data: user } = useUser();
  // The filters need the user's id and name, so there are no links until the user is known.
  if (!user) return null;
  // A name may contain characters that separate parameters: `A & B` becomes `A%20%26%20B`.
  const name = encodeURIComponent(user.displayName);
  // Without a form the parameter stays but has no value, where a plain template would write
  // "undefined".
  const form = `form_id_i=${formId ?? ''}&adv_sort_relevance=1`;
  // The room's text is fixed and already encoded, and does not follow the room's name.
  const room = `adv_loops=${roomId}&txt_adv_loops=Action%20Required`;
  return (
    <Links>
      <Link
        to={`${routes.search}?q=&${form}&adv_members=${user.id}&txt_adv_members=${name}&${room}`}
      >
        {translate('view_own_posts')}
      </Link>
      <Link to={`${routes.search}?q=&cc=${user.id}&txt_cc=${name}&${form}&${room}`}>
        {translate('view_mentions')}
      </Link>
    </Links>
  );
}

const Links = styled.div`
  display: grid;
  justify-items: start;
  margin-bottom: 0.75rem;

  a {
    padding: 0.25rem 0;
    color: ${brandTextColor('primary')};
    font-weight: 600;
    text-decoration: none;
  }
`;
