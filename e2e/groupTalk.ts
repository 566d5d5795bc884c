import { expect, type Page } from '@playwright/test';

import { elsewhere } from './elsewhere.ts';
import { openAs } from './openAs.ts';

/** Some of the rooms that there are from the start. */
export const ROOMS = {
  /** "Coffee or tea?", with Mai as its host. */
  tea: '5f0000000000000100000000',
  /** "A trip that went wrong", with Min-ji as its host. */
  trip: '5f0000000000000200000000',
  /** "Job interview practice", with the password "tavo". */
  private: '5f0000000000000400000000',
  /** "Cooking for friends", with Camille as its host. */
  cooking: '5f0000000000000600000000',
  /** "Pronunciation gym", in two hours. */
  planned: '5f0000000000001100000000',
  /** "Stand-up meetings without fear": Minh's own, which he may start at once. */
  own: '5f0000000000001800000000',
};

/** What a learner does in a group room on another device: a request below "/community-rooms". */
export const inRoom = (page: Page, learner: string, request: string, roomId: string, more: object = {}) =>
  elsewhere(page, learner, 'POST', `/community-rooms/${request}`, { community_room_id: roomId, ...more });

/** Whether the service counts the learner in a group room. */
export const isInside = async (page: Page, learner: string): Promise<boolean> =>
  (await elsewhere<{ type: number }>(page, learner, 'GET', '/rooms/current-status')).type === 2;

/** The room's controls work as soon as its voices are joined. */
const isOpen = (page: Page) => expect(page.getByRole('button', { name: 'Chat', exact: true })).toBeEnabled();

export async function openLobby(page: Page): Promise<void> {
  await page.getByRole('tab', { name: 'See more' }).click();
  await page.getByText('Group Talk').click();
  await expect(page.getByRole('heading', { name: 'Group Talk' })).toBeVisible();
}

/** Goes from the tabs into "Coffee or tea?". */
export async function joinTeaRoom(page: Page): Promise<void> {
  await openLobby(page);
  await page.getByRole('button', { name: 'Join: Coffee or tea' }).click();
  await isOpen(page);
}

/** Begins in a room, as after a reload: the lobby leads back into it. */
export async function openInRoom(page: Page, learner: string, roomId: string): Promise<void> {
  await inRoom(page, learner, 'join', roomId);
  await openAs(page, learner);
  await page.goto('/workbench/GroupTalkScreen');
  await isOpen(page);
}
