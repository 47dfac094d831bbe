import { type PhraseId, Translate } from 'app/_translate';
import { styled, T6 } from 'lib/styling';
import { useAppSettings } from 'lib/ui';
import type { ReactNode } from 'react';

/** Extracts the package id from an app store URL. */
const packageIdOf = (link = '') => link.split('id=')[1]?.split('&')[0];

/** Which app this is, for the support staff. */
export default function AppInfoModalBody() {
  const { app_name, quibp_id, mobile_info } = useAppSettings();
  const packageId = packageIdOf(mobile_info?.android_app_link);
  return (
    <List>
      <Row id="app_name">{app_name}</Row>
      <Row id="app_id">{quibp_id}</Row>
      {packageId && <Row id="mobile_app_bundle">{packageId}</Row>}
    </List>
  );
}

function Row({ id, children }: { id: PhraseId; children: ReactNode }) {
  return (
    <div>
      <Label>
        <Translate id={id} />
      </Label>
      <Value>
        <T6>{children}</T6>
      </Value>
    </div>
  );
}

const List = styled.dl`
  display: flex;
  flex-direction: column;
  gap: 0.5rem;
  min-width: 15rem;
  margin: 0;
`;

const Label = styled.dt`
  margin: 0 0.25rem 0.25rem;
  color: ${({ theme }) => theme.color.neutral[600]};
  font-weight: 600;
  font-size: 0.875rem;
`;

const Value = styled.dd`
  margin: 0;
  padding: 0.5rem;
  border: 2px solid ${({ theme }) => theme.color.neutral[200]};
  border-radius: 6px;
  overflow-wrap: anywhere;
`;
