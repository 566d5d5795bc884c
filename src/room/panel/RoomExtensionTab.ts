/** What the panel of a lesson can show. */
export const RoomExtensionTab = { CHAT: 'chat', EMOJI: 'emoji', TRANSLATE: 'translate' } as const;
export type RoomExtensionTab = (typeof RoomExtensionTab)[keyof typeof RoomExtensionTab];
