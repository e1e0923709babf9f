import { settings } from '@/device/settings';

interface CmsFlag {
  /** Has the remote framework document supply the screens and the `cmsManager` machine. */
  cms: boolean;
  versionBlock?: string;
}

export const cmsFlag: CmsFlag = {
  cms: settings.NORVANTA_CMS,
  versionBlock: settings.NORVANTA_VERSION_BLOCK,
};
