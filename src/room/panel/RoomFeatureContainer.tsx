import type { RoomExtensionTab } from './RoomExtensionTab';

interface RoomFeatureContainerProps {
  /** None while the panel is closed. */
  currentTab?: RoomExtensionTab;
  onClose: () => void;
}

/** Under construction: chat, stickers and translator, at the side or from below. */
export const RoomFeatureContainer = (_props: RoomFeatureContainerProps): null => null;
