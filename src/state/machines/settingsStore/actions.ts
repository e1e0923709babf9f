import type { MachineAction } from '@/framework/documents';
import type { SettingsStoreContext } from '@/state/store/types';

const actions: Record<string, MachineAction> = {
  /** What the platform says of the express store. */
  'add-settings'({ settings }: SettingsStoreContext, { appSettings }) {
    const sc = Number(appSettings?.salesChannel);
    // An answer that lacks it says nothing of a store.
    if (!sc) return;
    const express = {
      name: 'vrumo',
      wl: appSettings.whiteLabels,
      limitProducts: appSettings.productsLimit,
    };
    const known = settings.find((setting) => setting.sc === sc);
    if (known) Object.assign(known, express);
    else settings.push({ sc, ...express, active: false });
  },

  'available-vrumo'(context: SettingsStoreContext, { isVrumo, isLogout }) {
    context.availableVrumo = isVrumo;
    if (isLogout) enterStore(context, 0);
  },

  'switch-store'(context: SettingsStoreContext, { vrumo, norvanta }) {
    if (vrumo) enterStore(context, 1);
    else if (norvanta) enterStore(context, 0);
  },
};

export default actions;

/** Stays where it is when the express store, entry 1, isn't known yet. */
function enterStore({ settings }: SettingsStoreContext, entry: 0 | 1): void {
  if (!settings[entry]) return;
  settings.forEach((setting, index) => {
    setting.active = index === entry;
  });
}
