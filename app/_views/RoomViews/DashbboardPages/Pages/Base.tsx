import type { DashboardPageType } from 'app/_components/SharedDashboardComponents/DashboardPageType';
import { Header } from 'app/_components/SharedDashboardComponents/Header';
import { useImageCrop } from 'app/_helpers/hooks/useImageCrop';
import { styled } from 'lib/styling';
import type { ReactNode } from 'react';

interface BaseProps {
  type: DashboardPageType;
  label: ReactNode;
  children: ReactNode;
  /** The banner's URL. */
  bannerIcon?: string;
  /** Rendered in the header, below the label. */
  extraProps?: ReactNode;
  /** The width of the column. The card is equally wide in both. */
  variant?: 'small' | 'large';
  padded?: boolean;
  minHeight?: string;
}

/** The frame of a dashboard page: a centred card with the header on top. */
export function Base({
  type,
  label,
  children,
  bannerIcon = '',
  extraProps,
  variant = 'small',
  padded = false,
  minHeight = 'calc(100vh - 5rem)',
}: BaseProps) {
  const banner = useImageCrop({ src: bannerIcon, crop: true, width: 1200, height: 260 });
  return (
    <div style={{ padding: padded ? '0.5rem' : 0 }}>
      <Column isLarge={variant === 'large'}>
        <Card style={{ minHeight }}>
          <Header type={type} label={label} extraProps={extraProps} bannerIcon={banner} />
          <div>{children}</div>
        </Card>
      </Column>
    </div>
  );
}

const Column = styled.div<{ isLarge: boolean }>`
  min-width: min(20rem, 100%);
  max-width: ${({ isLarge }) => (isLarge ? '50rem' : '37.5rem')};
  margin: 0 auto;
`;

const Card = styled.div`
  display: flow-root;
  max-width: 37.5rem;
  margin: 0 auto;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;
