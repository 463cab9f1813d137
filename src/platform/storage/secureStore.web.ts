import { inTime } from '@/utils/inTime';

/**
 * Stores one secret, encrypted with a key that the browser never reveals, not even to this page.
 * Without a secure connection browsers offer no such key, and some refuse to store anything: then the secret is lost when the page closes.
 */
const DATABASE = 'zorbin.secure';
const STORE = 'session';

type Sealed = { readonly key: CryptoKey; readonly iv: Uint8Array<ArrayBuffer>; readonly secret: ArrayBuffer };

let unsealed: string | null = null;

export async function readSecret() {
  if (unsealed !== null || !crypto.subtle) return unsealed;
  const sealed = await use<Sealed | undefined>('readonly', (store) => store.get(STORE));
  if (!sealed) return null;
  return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, sealed.key, sealed.secret));
}

export async function writeSecret(text: string) {
  try {
    await seal(text);
    unsealed = null;
  } catch {
    unsealed = text;
  }
}

async function seal(text: string) {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const secret = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, new TextEncoder().encode(text));
  await use('readwrite', (store) => store.put({ key, iv, secret } satisfies Sealed, STORE));
}

export async function clearSecret() {
  unsealed = null;
  if (crypto.subtle) await use('readwrite', (store) => store.delete(STORE));
}

/** What fails is tried once more. Some versions of Safari never answer the first request, but do answer a second one. */
async function use<Result>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest) {
  const first = await open();
  try {
    return await run<Result>(first, mode, work);
  } catch {
    return await run<Result>(await open(), mode, work);
  }
}

function run<Result>(database: IDBDatabase, mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest) {
  return new Promise<Result>((resolve, reject) => {
    const transaction = database.transaction(STORE, mode);
    const request = work(transaction.objectStore(STORE));
    const end = setTimeout(() => {
      reject(NO_ANSWER);
      // Otherwise it could still change what is stored later.
      transaction.abort();
    }, PATIENCE);
    transaction.oncomplete = () => {
      clearTimeout(end);
      database.close();
      resolve(request.result as Result);
    };
    transaction.onabort = () => {
      clearTimeout(end);
      database.close();
      reject(transaction.error);
    };
  });
}

const PATIENCE = 5000;
const NO_ANSWER = 'IndexedDB doesn’t answer';

/** The request to open the database can stay without an answer, too. */
async function open() {
  const first = ask();
  try {
    return await inTime(first, PATIENCE, NO_ANSWER);
  } catch (error) {
    if (error !== NO_ANSWER) throw error;
    return await inTime(Promise.any([first, ask()]), PATIENCE, NO_ANSWER);
  }
}

/** iPhones can end the browser’s network process in the background. From then on the page’s IndexedDB refuses everything, but that of a new frame works. */
async function ask() {
  const asked = frame;
  try {
    return await request();
  } catch {
    if (frame === asked) replaceFrame();
    return await request();
  }
}

let frame: HTMLIFrameElement | undefined;

function replaceFrame() {
  frame?.remove();
  frame = document.createElement('iframe');
  frame.hidden = true;
  document.body.append(frame);
}

const request = () =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const opening = (frame?.contentWindow ?? window).indexedDB.open(DATABASE, 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
    opening.onerror = () => reject(opening.error);
    opening.onsuccess = () => resolve(opening.result);
  });
