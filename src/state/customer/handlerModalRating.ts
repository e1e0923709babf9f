import { requestReview } from '@/device/review';
import { storageHelper } from '@/framework/storage/storageHelper';

interface ReviewData {
  /** How often the customer was asked in that year. */
  count: number;
  year: number;
  /** As ISO 8601. */
  lastReviewDate: string | null;
}

const key = 'reviewData';
const mostInAYear = 3;
const pause = 120 * 86_400_000;

/** Asks the customer for a review of the app, now and then. */
export async function handlerModalRating(): Promise<void> {
  try {
    const now = new Date();
    const year = now.getFullYear();
    const stored = await storageHelper.getData(key);
    if (stored?.success === false) throw stored.error;
    // In a new year the customer can be asked at once, however recent the last time was.
    const { count, lastReviewDate }: ReviewData =
      stored?.year === year ? stored : { count: 0, year, lastReviewDate: null };
    const isTooSoon = lastReviewDate && now.getTime() - Date.parse(lastReviewDate) < pause;
    if (count >= mostInAYear || isTooSoon) return;
    await requestReview();
    const asked: ReviewData = { count: count + 1, year, lastReviewDate: now.toISOString() };
    await storageHelper.storeData(key, asked);
  } catch (error) {
    console.warn('Error verificando disponibilidad de review:', error);
  }
}
