import { storage } from '../storage';
import type { presentAnew as onOtherSystems } from './presentAnew';

/** An iPhone opens nothing while it still closes something. */
const closing = 400;

export const presentAnew: typeof onOtherSystems = async (name, isOpen, setOpen) => {
  await storage.setItem(name, String(isOpen));
  if (isOpen) {
    setOpen(false);
    await new Promise((resolve) => setTimeout(resolve, closing));
  }
  if ((await storage.getItem(name)) === 'true') setOpen(true);
};
