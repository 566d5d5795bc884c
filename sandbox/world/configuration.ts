/*
 * Supplies the settings and fixed lists that the app asks for. The settings are put together on
 * each call, because the broker's address depends on the caller's origin and the referral policies
 * on the language; audiences and stickers are built once, when the module loads.
 */
import { UserLevel } from '../../src/core/model/enums.ts';
import type { Audience, ConfigurationItem, StickerPackage } from '../../src/core/model/records.ts';
import type { Language } from '../http/languageOf.ts';
import { referralPolicies } from '../library/referralPolicies.ts';

export const LESSON_MINUTES = 25;

/**
 * All values are text, so numbers are written as strings and the levels are joined with commas.
 */
const SHARED: Record<string, string> = {
  AGORA_APP_ID: 'local',
  SUPPORT_PHONE: '1900 0000',
  ROOM_DURATION_MINUTES: String(LESSON_MINUTES),
  MAX_ROOM_COUNT_DAILY: '20',
  USER_REQUEST_LOCK_TTL: '60',
  TOPIC_TEMP_TEST_ID: '1',
  TAVO_COLLAB_URL: '/pages/collab',
  ABOUT_TAVO: '/pages/about',
  PACKAGE_BENEFITS_IMAGE_URL: '/images/benefits/all.svg',
  IOS_IN_PREVIEW_VERSION: '0.0.0',
  COMMUNITY_ROOM_CREATE_RECOMMEND_LEVEL: [
    UserLevel.BEGINNER,
    UserLevel.ELEMENTARY,
    UserLevel.PREINTERMEDIATE,
    UserLevel.INTERMEDIATE,
    UserLevel.ADVANCED,
  ].join(','),
};

/** The broker listens on the address under which the app reached the service. */
export function configurationItems(origin: string, language: Language): ConfigurationItem[] {
  // Only the leading "http" is replaced, so "https" turns into "wss" and a secure page gets a
  // secure socket.
  const broker = `${origin.replace(/^http/, 'ws')}/mqtt`;
  // A key alone does not identify an item: SUPPORT_PHONE appears for both VN and TH, so country
  // and key belong together.
  return [
    ...Object.entries({ ...SHARED, MQTT_URI: broker }).map(([key, value]) => ({ country: 'VN', key, value })),
    { country: 'TH', key: 'SUPPORT_PHONE', value: '02 000 0000' },
    ...Object.entries(referralPolicies(language)).map(([country, policy]) => ({
      country,
      key: 'USER_REFERRAL_POLICY',
      value: JSON.stringify(policy),
    })),
  ];
}

const audience = (id: number, name: string, icon: string): Audience => ({
  id,
  name,
  group_icon: `/images/audiences/${icon}.svg`,
});

export const AUDIENCES: Audience[] = [
  audience(10000, 'Parent', 'parent'),
  audience(11000, 'Primary school', 'primary'),
  audience(12000, 'Secondary school', 'secondary'),
  audience(13000, 'High school', 'high'),
  audience(14000, 'Student', 'student'),
  audience(15000, 'Worker', 'worker'),
  audience(16000, 'Other', 'other'),
];

/**
 * Ids count up from the given start: eight moods from 101 get 101 to 108. With the next package at
 * 201, the first has room for 100 moods before ids would clash. The first mood also serves as the
 * package's picture, so the list must not be empty.
 */
const stickers = (name: string, first: number, moods: string[]) => ({
  name,
  image_url: `/images/stickers/${moods[0]}.svg`,
  emotions: moods.map((mood, at) => ({ id: first + at, image_url: `/images/stickers/${mood}.svg` })),
});

export const STICKER_PACKAGES: StickerPackage[] = [
  stickers('Moods', 101, ['happy', 'laughing', 'love', 'wow', 'thinking', 'sad', 'sleepy', 'cool']),
  stickers('Lesson', 201, ['hello', 'thumbs-up', 'clap', 'question', 'again', 'idea', 'well-done', 'goodbye']),
];

export const STICKERS = STICKER_PACKAGES.flatMap(({ emotions }) => emotions);
