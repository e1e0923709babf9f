export interface PushMessage {
  data?: { store?: string | number; slug?: string; category?: string; collectionId?: string };
  notification?: { title?: string; body?: string; image?: string };
}
