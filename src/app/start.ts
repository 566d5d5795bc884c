// Brings what loads the app's later parts, and must run before the first of them is asked for.
import 'expo';
import { isRTL } from '@/i18n';
import { locale } from '@/platform/locale';
import { randomUUID } from '@/platform/randomUUID';
import { splash } from '@/platform/splash';
import { isSaved, saveString, StorageKey } from '@/platform/storage';
import { startCrashReports } from '@/shell/crash';
import { fetchFonts } from '@/ui/theme/fonts';

import { bindApi } from './bindApi';
import { sendFirstRequests } from './firstRequests';
import { followLanguage } from './followLanguage';
import { keepLinks } from './links/waitingLink';

// All of this runs before the first component is made.
startCrashReports();

if (!isSaved(StorageKey.DEVICE_ID)) saveString(StorageKey.DEVICE_ID, randomUUID());

// What the first screen is made of comes while the app is still being put together.
void fetchFonts();

bindApi();
keepLinks();
sendFirstRequests(followLanguage());
splash.keep();

locale.setDirection(isRTL);
