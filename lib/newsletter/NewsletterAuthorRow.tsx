import { useTheme } from '@emotion/react';
import styled from '@emotion/styled';
import { backgroundIndex, initialsOf } from 'lib/avatarInitials';
import { resizedImageUrl } from 'lib/imageUrl';
import { T6 } from 'lib/theme/textStyles';
import { neutral, white } from 'lib/theme/themed';
import type { NewsletterAuthor } from './NewsletterPost';

const AVATAR_SIZE = 40;

interface NewsletterAuthorRowProps {
  user: NewsletterAuthor;
  cdnUrl?: string;
}

/** A post's author. Laid out with tables, because mail programs ignore most other layouts. */
export function NewsletterAuthorRow({ user, cdnUrl }: NewsletterAuthorRowProps) {
  const { avatarSrc, displayName } = user;
  return (
    <table>
      <tbody>
        <tr>
          <td>
            {avatarSrc ? (
              <Photo
                src={resizedImageUrl(avatarSrc, cdnUrl, { size: AVATAR_SIZE })}
                alt=""
                title={displayName ?? undefined}
                width={AVATAR_SIZE}
                height={AVATAR_SIZE}
              />
            ) : (
              <table>
                <tbody>
                  <tr>
                    <td>
                      <Initials user={user} />
                    </td>
                  </tr>
                </tbody>
              </table>
            )}
          </td>
          <td>
            <table cellPadding={4}>
              <tbody>
                <tr>
                  <td>
                    <Name>{displayName}</Name>
                  </td>
                </tr>
              </tbody>
            </table>
          </td>
        </tr>
      </tbody>
    </table>
  );
}

function Initials({ user: { displayName, alias } }: { user: NewsletterAuthor }) {
  const { indexedBackgrounds } = useTheme().color;
  const initials = initialsOf(displayName, alias);
  return (
    <Circle style={{ background: indexedBackgrounds[backgroundIndex(initials)] }}>
      {initials}
    </Circle>
  );
}

const Photo = styled.img`
  display: block;
  width: ${AVATAR_SIZE}px;
  height: ${AVATAR_SIZE}px;
  border-radius: 100%;
  object-fit: cover;
`;

const Circle = styled.div`
  overflow: hidden;
  width: ${AVATAR_SIZE}px;
  height: ${AVATAR_SIZE}px;
  border-radius: 100%;
  color: ${white};
  font-size: ${AVATAR_SIZE / 3}px;
  line-height: ${AVATAR_SIZE}px;
  text-align: center;
  text-transform: uppercase;
  user-select: none;
`;

const Name = styled(T6)`
  color: ${neutral(400)};
`;
