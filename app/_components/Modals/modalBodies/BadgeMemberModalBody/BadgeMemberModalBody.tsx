import { IconImageSvgPreview } from 'app/_components/Icon/IconImageSvgPreview';
import { LoadFailure } from 'app/_components/LoadFailure';
import { useBadgeDetails } from 'app/vantor/hooks/badges/query/useBadgeDetails';
import { styled, T4 } from 'lib/styling';
import { useDialogTitleId } from '../../DialogTitleId';
import { QuestionBody } from '../actions';
import { AddBadgeMember } from './AddBadgeMember';
import { BadgeUsersAutocomplete } from './BadgeUsersAutocomplete';

/** Finds and removes the holders of a badge, and awards it to others. */
export default function BadgeMemberModalBody({ badgeId }: { badgeId: number }) {
  const { data: badge, loading, error, refetch } = useBadgeDetails({ badgeId });
  const titleId = useDialogTitleId();
  return (
    <QuestionBody style={{ width: '37.5rem' }}>
      {error && <LoadFailure error={error} onRetry={refetch} />}
      {!loading && !error && (
        <>
          <Header>
            <IconImageSvgPreview src={badge.iconUrl} svgIcon={badge.svgIcon} size={256} />
            <T4 as="h2" id={titleId}>
              {badge.name}
            </T4>
          </Header>
          <BadgeUsersAutocomplete memberCount={badge.memberCount ?? 0} badgeId={badgeId} />
          <AddBadgeMember badgeId={badgeId} />
        </>
      )}
    </QuestionBody>
  );
}

const Header = styled.div`
  display: flex;
  flex-direction: column;
  align-items: center;
  text-align: center;
  overflow-wrap: anywhere;
`;
