// Installs what loads the parts of the app that come later.
import 'expo';
import './src/app/start';
import './src/realtime/calls/atLaunch';
import { registerRootComponent } from 'expo';

import { AppRoot } from './src/app/AppRoot';
import { crashReports } from './src/platform/crashReports';

registerRootComponent(crashReports.wrap(AppRoot));
