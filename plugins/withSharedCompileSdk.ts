import { type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

const NEXT = 'apply plugin: "expo-root-project"\n';

const SHARED = `subprojects { library ->
  library.plugins.withId('com.android.library') {
    library.androidComponents.finalizeDsl { it.compileSdk = rootProject.ext.compileSdkVersion }
  }
}

`;

/**
 * Compiles every package against the app's own version of Android. One that names another, as react-native-notify-kit
 * does, stops the build when its dependencies ask for a newer one.
 */
const withSharedCompileSdk: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(SHARED)) return mod;
    if (!contents.includes(NEXT)) throw new Error('The root build.gradle has another form');
    mod.modResults.contents = contents.replace(NEXT, SHARED + NEXT);
    return mod;
  });

export default withSharedCompileSdk;
