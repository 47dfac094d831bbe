import { Icon } from 'lib/components/Icon';
import { styled, T4 } from 'lib/styling';
import { readableOn } from 'lib/theme/readableOn';
import type { ReactNode } from 'react';
import { useDialogTitleId } from '../Modals/DialogTitleId';
import { ShowHideWrapper } from '../ShowHideWrapper/ShowHideWrapper';
import type { DashboardHeaderType } from './DashboardPageType';
import { NARROW_DASHBOARD } from './narrowDashboard';
import { typeIconMap } from './typeIconMap';

interface HeaderProps {
  type: DashboardHeaderType;
  label: ReactNode;
  /** Replaces the icon of `type`. */
  iconComponent?: ReactNode;
  /** Rendered below the label. */
  extraProps?: ReactNode;
  /** The banner's URL. */
  bannerIcon?: string;
  iconShape?: 'square' | 'round';
  /** Drops the wide side padding. */
  fullScreen?: boolean;
  /** For a header inside a tab, whose screen has its own heading. */
  headingTag?: 'h2';
}

/** A dashboard's banner or plain band, with its icon and heading over the lower edge. */
export function Header({
  type,
  label,
  iconComponent,
  extraProps,
  bannerIcon = '',
  iconShape = 'square',
  fullScreen = false,
  headingTag,
}: HeaderProps) {
  return (
    <Band hasBanner={Boolean(bannerIcon)}>
      {bannerIcon && <Banner src={bannerIcon} alt="" />}
      <Overlay fullScreen={fullScreen}>
        <ShowHideWrapper id={`dashboard-header-icon-${type}`} variant="inner">
          <IconBox isRound={iconShape !== 'square'}>
            {iconComponent ?? <Icon icon={typeIconMap[type]} />}
          </IconBox>
        </ShowHideWrapper>
        <ShowHideWrapper id={`dashboard-header-label-${type}`}>
          <Chip as={headingTag} id={useDialogTitleId()}>
            {label}
          </Chip>
        </ShowHideWrapper>
        {extraProps}
      </Overlay>
    </Band>
  );
}

/** Banner and overlay share one grid cell, so that a tall overlay grows the band. */
const Band = styled.div<{ hasBanner: boolean }>`
  position: relative;
  display: grid;
  grid-template-columns: minmax(0, 1fr);
  min-height: ${({ hasBanner }) => (hasBanner ? '7rem' : '8.125rem')};
  border-radius: 0.375rem 0.375rem 0 0;
  background: ${({ theme }) => theme.color.neutral[50]};
  > * {
    grid-area: 1 / 1;
  }
`;

const Banner = styled.img`
  width: 100%;
  min-height: 100%;
  aspect-ratio: 1200 / 260;
  border-radius: inherit;
  object-fit: cover;
`;

const Overlay = styled.div<{ fullScreen: boolean }>`
  display: flex;
  flex-direction: column;
  align-items: flex-start;
  align-self: end;
  gap: 0.5rem;
  padding: 0.5rem ${({ fullScreen }) => (fullScreen ? '0.5rem' : '6rem')};
  @media ${NARROW_DASHBOARD} {
    padding: 0.5rem;
  }
`;

const IconBox = styled.div<{ isRound: boolean }>`
  display: flex;
  align-items: center;
  justify-content: center;
  min-width: 2.5rem;
  height: 2.5rem;
  overflow: hidden;
  border-radius: ${({ isRound }) => (isRound ? '50%' : '0.375rem')};
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme: { color } }) => readableOn(color.white, color.primary)};
  box-shadow: ${({ theme }) => theme.shadow.light};
`;

const Chip = styled(T4.withComponent('h1'))`
  margin: 0;
  padding: 0.375rem 0.75rem;
  border-radius: 0.375rem;
  background: ${({ theme }) => theme.color.white};
  color: ${({ theme }) => theme.color.neutral[700]};
  box-shadow: ${({ theme }) => theme.shadow.light};
  overflow-wrap: anywhere;
`;
