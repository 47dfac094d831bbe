export interface Group {
  id: number;
  name: string;
  description: string;
  backgroundColor: string;
  status: string;
  isSystemGroup: boolean;
}
