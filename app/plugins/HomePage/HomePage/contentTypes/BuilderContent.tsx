import { fillMergeTags, inBraces } from 'app/_components/EmailEditor/placeholders';
import { SandboxedPage } from 'app/_components/EmailEditor/SandboxedPage';
import type { HomePageBlockProps } from 'app/vantor/hooks/plugins/query/HomePageOptions';
import { Spinner } from 'lib/components/Spinner';
import { useState } from 'react';
import { useMemberMergeTags } from '../../useMemberMergeTags';

export function BuilderContent({ htmlTemplate }: HomePageBlockProps) {
  const [hasLoaded, setHasLoaded] = useState(false);
  const html = fillMergeTags(htmlTemplate ?? '', inBraces(useMemberMergeTags()));
  return (
    <div>
      {!hasLoaded && <Spinner size={90} isRelative />}
      <SandboxedPage title="HomeScreen" html={html} onLoad={() => setHasLoaded(true)} />
    </div>
  );
}
