import { styled, T5 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';

interface SenderPictureProps {
  name?: string;
  /** Below the address of the organisation's files. */
  avatarSrc?: string;
}

/** Who a chat message is from: the picture, or the first letter of the name. */
export function SenderPicture({ name = '', avatarSrc }: SenderPictureProps) {
  const { cdn_url } = useAppSettings();
  return (
    <Circle aria-hidden>
      {avatarSrc ? <img src={`${cdn_url}${avatarSrc}`} alt="" /> : <T5>{name.charAt(0)}</T5>}
    </Circle>
  );
}

const Circle = styled.span`
  display: flex;
  flex: none;
  align-items: center;
  justify-content: center;
  width: 30px;
  height: 30px;
  border-radius: 50%;
  overflow: hidden;
  background: ${({ theme }) => theme.color.primary};
  color: ${({ theme }) => theme.color.primaryText};
  img {
    width: 100%;
    height: 100%;
    object-fit: cover;
  }
`;
