export interface SvgIcon {
  name: string;
  color: string;
  secondaryColor: string | null;
  backgroundColor: string | null;
  spin: boolean;
  type: 'dualTone' | 'light' | 'regular' | 'solid';
}

export interface Badge {
  id: number;
  name: string;
  description: string;
  svgIcon: SvgIcon | null;
  iconUrl: string | null;
  associationType: 'manual' | 'user_attribute';
  meta: Record<string, unknown>;
}
