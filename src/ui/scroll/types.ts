export interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  enabled?: boolean;
  /** Moves the indicator down, below a bar that lies over the list. */
  progressViewOffset?: number;
}
