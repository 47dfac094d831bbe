import { type AvatarUser, UserAvatar } from 'app/_components/elements/UserAvatar';
import type { SearchEntity } from 'app/vantor/hooks/search/SearchEntity';
import { StaticSettingsProvider } from 'lib/settings/StaticSettingsProvider';
import type { LoadedSettings } from 'lib/settings/types';
import { styled, ThemeProvider } from 'lib/styling';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';

interface StandAloneProps {
  member: SearchEntity;
  settings: LoadedSettings;
}

function MemberSuggestion({ member }: { member: SearchEntity }) {
  const user: AvatarUser = member.typeSpecificProps ?? {};
  return (
    <Row>
      <div aria-hidden>
        <UserAvatar user={user} size={22} />
      </div>
      {user.displayName || member.label}
    </Row>
  );
}

const StandAloneMemberSuggestion = ({ settings, member }: StandAloneProps) => (
  <StaticSettingsProvider settings={settings}>
    <ThemeProvider theme={settings.theme}>
      <MemberSuggestion member={member} />
    </ThemeProvider>
  </StaticSettingsProvider>
);

/** Uses a real root, because Emotion inserts no styles during `renderToStaticMarkup`. */
export function memberMenuItemTemplate(props: StandAloneProps) {
  const container = document.createElement('div');
  const root = createRoot(container);
  flushSync(() => root.render(<StandAloneMemberSuggestion {...props} />));
  const html = container.innerHTML;
  root.unmount();
  return html;
}

const Row = styled.div`
  display: flex;
  align-items: center;
  gap: 6px;
  font-size: 13px;
`;
