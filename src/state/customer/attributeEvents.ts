import { setAttributionCustomer } from '@/device/attribution';
import { storageHelper } from '@/framework/storage/storageHelper';

let told: string | undefined;

/** Tells the attribution service whose events these are. */
export function attributeEvents(id: string): void {
  if (id === told) return;
  tell(id);
  storageHelper.storeData('appsflyer_customer_user_id', id).then(({ success, error }) => {
    if (!success) console.error('Error saving AppsFlyer Customer User ID:', error);
  });
}

/** Events after a sign-out belong to nobody, for which the service takes an empty id. */
export const attributeToNobody = (): void => tell('');

function tell(id: string) {
  told = id;
  setAttributionCustomer(id).catch((error) =>
    console.warn('The attribution service failed', error),
  );
}
