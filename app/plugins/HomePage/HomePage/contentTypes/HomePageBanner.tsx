import { useTranslate } from 'app/_translate';
import { styled } from 'lib/styling';
import { neutral } from 'lib/theme/themed';
import { useAppSettings } from 'lib/ui';
import { useState } from 'react';

export function AppLogo({ className }: { className?: string }) {
  const { app_logo } = useAppSettings();
  const alt = useTranslate({ id: 'home_page_logo' });
  const [isLoading, setIsLoading] = useState(true);
  const settle = () => setIsLoading(false);
  if (!app_logo) return null;
  return (
    <Logo
      // A cached image is complete before its load event.
      ref={(image) => {
        if (image?.complete) settle();
      }}
      className={className}
      src={app_logo}
      alt={alt}
      data-loading={isLoading}
      onLoad={settle}
      onError={settle}
    />
  );
}

export const HomePageBanner = () => <FramedLogo />;

const Logo = styled.img`
  display: block;
  box-sizing: border-box;
  max-width: min(100%, 24rem);
  margin: 0 auto;
`;

const FramedLogo = styled(AppLogo)`
  padding: 0.5rem;
  border: 1px solid ${neutral(200)};
  border-radius: 0.375rem;
`;
