import { logMarketingEvent } from '@/framework/telemetry/logMarketingEvent';
import type { MegaMenuEntry } from '@/state/machines/cmsManager/types';

import type { MenuPage } from './menuPages';

export const logMenuOpened = () =>
  void logMarketingEvent(
    'af_tab_categories_click_v3',
    {},
    { failed: 'Error registrando evento de CLICK categories:' },
  );

const levels: Record<MenuPage['section'], string> = {
  departments: 'one',
  Categorías: 'two',
  SubCategorias: 'three',
};

export const logLevelShown = (section: MenuPage['section']) =>
  void logMarketingEvent(
    `af_megamenu_categories_${levels[section]}_view_v3`,
    {},
    { failed: 'Error registrando evento de view categories:' },
  );

export function logEntryPressed(entry: MegaMenuEntry): void {
  const { name, path, analyticsTag, levelType, typeAdd, image, type } = entry;
  // The reports know entries without a tag by their names, blanks included.
  const tag = analyticsTag ? analyticsTag.replaceAll(' ', '_') : `megamenu_${name}`;
  logMarketingEvent(
    `af_${tag}_click_v3`,
    {
      af_value: path || name,
      af_type: path ? levelType : typeAdd,
      af_image_url: image,
      af_current_level: type,
    },
    { failed: 'Error registrando evento de CLICK BANNER:' },
  );
}
