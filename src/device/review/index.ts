import { requireOptionalNativeModule } from 'expo';

/** Linked by expo-store-review, whose own functions leave the app for the store where there is no prompt. */
const prompt = requireOptionalNativeModule<{
  isAvailableAsync(): Promise<boolean>;
  requestReview(): Promise<void>;
}>('ExpoStoreReview');

/** Has the phone ask for a review of the app, as far as it likes to. Rejects where it can't. */
export async function requestReview(): Promise<void> {
  if (!(await prompt?.isAvailableAsync())) throw new Error('The phone has no prompt for reviews');
  await prompt!.requestReview();
}
