/*
 * Gives a button the state and the actions of the demo class behind it. Classes live in a map
 * outside React, so buttons with the same two file names share one download and its progress. The
 * end of a session stops each of them.
 */
import { useEffect } from 'react';

import { settings } from '@/core/config';
import { session } from '@/core/session/session';
import { useStateOf } from '@/core/State';
import { useUserInfo } from '@/core/store/accessors';
import { files } from '@/platform/files';
import { getAppLanguage } from '@/platform/storage';

import { DemoClass } from './DemoClass';
import { type DemoLevel, recordingsOf, topicInfoOf } from './roomDemoInfos';

const classes = new Map<string, DemoClass>();
session.onEnd(() => classes.forEach(({ stop }) => stop()));

/** The same one for every button that offers it. */
function classOf(names: string[]): DemoClass {
  const key = names.join();
  // A stopped class stays in the map and is handed out again for the same names.
  const known = classes.get(key) ?? new DemoClass(files, `${settings.demoVideos}/roomdemo`, names);
  classes.set(key, known);
  return known;
}

export function useRoomDemoFiles(type: DemoLevel, isNative: boolean, tellFailure: () => void) {
  const { modFileName, userFileName } = recordingsOf(type, isNative);
  const demo = classOf([modFileName, userFileName]);
  const { action, progress } = useStateOf(demo.state);
  const { lang } = useUserInfo() ?? {};
  useEffect(() => void demo.checkReadyFiles(), [demo]);
  useEffect(() => demo.failed.listen(tellFailure), [demo, tellFailure]);
  return {
    action,
    progress,
    modFileName,
    userFileName,
    onDownloadFiles: demo.download,
    // With || an empty lang also gives way to the app's language; if both are empty, '' leads to
    // the topic under "other".
    getTopicInfo: () => topicInfoOf(type, isNative, lang || getAppLanguage() || ''),
  };
}
