import { copyFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';

import { type ConfigPlugin, IOSConfig, withDangerousMod, withXcodeProject } from 'expo/config-plugins';

/** Phones play for a notification only what lies in the native project itself, and iPhones no MP3. */
const SOUNDS = ['notification.wav', 'ringing_3.wav'];

const copySounds = (projectRoot: string, folder: string) => {
  mkdirSync(folder, { recursive: true });
  for (const sound of SOUNDS) copyFileSync(join(projectRoot, 'assets/notifications', sound), join(folder, sound));
};

const onAndroid: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const { projectRoot, platformProjectRoot } = mod.modRequest;
      copySounds(projectRoot, join(platformProjectRoot, 'app/src/main/res/raw'));
      return mod;
    },
  ]);

const onIOS: ConfigPlugin = (config) =>
  withXcodeProject(config, (mod) => {
    const { projectRoot, platformProjectRoot, projectName = '' } = mod.modRequest;
    copySounds(projectRoot, join(platformProjectRoot, projectName));
    for (const sound of SOUNDS) {
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath: `${projectName}/${sound}`,
        groupName: projectName,
        isBuildFile: true,
        project: mod.modResults,
      });
    }
    return mod;
  });

const withNotificationSounds: ConfigPlugin = (config) => onIOS(onAndroid(config));

export default withNotificationSounds;
