import { fireAndForget } from '#app/phone/fireAndForget';
import { random } from '#app/phone/storage/random';
import { storage } from '#app/phone/storage/storage';

const KEY = 'ZENTA_ASYNC_STORAGE_INSTALLATION_ID_KEY';

export async function getOrCreateUUID() {
  const stored = await storage.getItem(KEY);
  if (stored) return stored;

  const id = random.uuid();
  fireAndForget(() => storage.setItem(KEY, id), 'The installation id could not be kept');
  return id;
}
