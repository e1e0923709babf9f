import type { MachineAction } from '@/framework/documents';
import type { SettingsStoreContext } from '@/state/store/types';

import { mainStore } from './definition';

const actions: Record<string, MachineAction> = {
  /** What the platform says of the express store. */
  'add-settings'(context: SettingsStoreContext, { appSettings }) {
    const sc = Number(appSettings?.salesChannel);
    // An answer without a sales channel doesn't describe a store.
    if (!sc) return;
    const express = {
      name: 'vrumo',
      wl: appSettings.whiteLabels,
      limitProducts: appSettings.productsLimit,
    };
    const settings = settingsOf(context);
    const known = settings.find((setting) => setting.sc === sc);
    if (known) Object.assign(known, express);
    else settings.push({ sc, ...express, active: false });
  },

  'available-vrumo'(context: SettingsStoreContext, { isVrumo, isLogout }) {
    context.availableVrumo = isVrumo;
    if (isLogout) enterStore(context, 0);
  },

  /**
   * Only follows the cart, or a sign-out. `changeStore` moves the customer: this alone would show them one store with
   * the cart of the other.
   */
  'switch-store'(context: SettingsStoreContext, { vrumo, norvanta }) {
    if (vrumo) enterStore(context, 1);
    else if (norvanta) enterStore(context, 0);
  },
};

export default actions;

/** The stores' settings. A context that an earlier version stored may lack them. */
const settingsOf = (context: SettingsStoreContext) => (context.settings ??= [mainStore()]);

/** Stays where it is when the express store, entry 1, isn't known yet. */
function enterStore(context: SettingsStoreContext, entry: 0 | 1): void {
  const settings = settingsOf(context);
  if (!settings[entry]) return;
  settings.forEach((setting, index) => {
    setting.active = index === entry;
  });
}
