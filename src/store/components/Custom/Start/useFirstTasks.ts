import { useEffect } from 'react';

import { showAlert } from '@/device/alert';
import { checkPermission, requestNotifications } from '@/device/notifications';
import { systemName } from '@/device/platform';
import { storage } from '@/device/storage';
import { requestTracking } from '@/device/tracking';
import { useExtension } from '@/framework/screens/ExtensionProvider';
import { loadAppSettings } from '@/state/store/loadAppSettings';

/** What the walkthrough sees to when it opens. None of it waits for another. */
export function useFirstTasks(): void {
  const { hooks } = useExtension();
  useEffect(() => {
    loadAppSettings(hooks);
    hooks.useTopSearches?.({ hooks });
    askForPermissions();
    noteFirstLaunch();
    // Only once: after that the customer has answered the questions.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
}

async function askForPermissions() {
  try {
    if (!(await checkPermission())) await requestNotifications();
  } catch (error) {
    console.warn('The phone refused to ask about notifications', error);
  }
  if (systemName !== 'ios') return;
  // iPhones show one question at a time, so this one comes after the other's answer.
  await requestTracking().catch((error) => showAlert('Error', String(error?.message ?? error)));
}

const firstLaunchKey = 'clearCookies';

/**
 * "false" says that this version has signed out the session of an earlier one. The first welcome after that makes it
 * "true".
 */
async function noteFirstLaunch() {
  if ((await storage.getItem(firstLaunchKey)) === 'false') {
    await storage.setItem(firstLaunchKey, 'true');
  }
}
