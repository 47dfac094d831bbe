import styled from '@emotion/styled';
import { T6 } from 'lib/theme/textStyles';
import { neutral } from 'lib/theme/themed';
import type { NewsletterAttachment } from './NewsletterPost';

const hasPicture = ({ type }: NewsletterAttachment) => /^(?:image|video)(?:\/|$)/.test(type ?? '');

/** A file below a post: its name and size, under the picture if it has one. */
export function NewsletterAttachmentItem({ attachment }: { attachment: NewsletterAttachment }) {
  const { name, url, size } = attachment;
  return (
    <Box>
      {hasPicture(attachment) && <Picture src={url} alt="" />}
      <Label>
        <T6>{size ? `${name} - ${size}` : name}</T6>
      </Label>
    </Box>
  );
}

const Box = styled.div`
  padding-top: 10px;
`;

const Picture = styled.img`
  display: block;
  box-sizing: border-box;
  max-width: 100%;
  max-height: 320px;
  border: 1px solid ${neutral(200)};
  border-radius: 0.375rem;
`;

const Label = styled.div`
  display: flex;
  box-sizing: border-box;
  width: fit-content;
  max-width: 100%;
  margin-top: 4px;
  padding: 4px 16px;
  border: 1px solid ${neutral(200)};
  border-radius: 6px;
  background: ${neutral(100)};
  overflow-wrap: anywhere;
`;
