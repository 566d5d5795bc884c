import './src/app/start';
import './src/realtime/calls/atLaunch';

import { registerRootComponent } from 'expo';

import { AppRoot } from './src/app/AppRoot';
import { crashReports } from './src/platform/crashReports';

registerRootComponent(crashReports.wrap(AppRoot));
