import type { Action } from '@reduxjs/toolkit';
import { buffers, eventChannel } from 'redux-saga';
import { call, put, type SagaGenerator, take } from 'typed-redux-saga';
import { uploadFile } from '@/platform/files/uploadFile';
import type { UploadOptions } from '@/platform/files/uploadOptions';

type Event = { readonly progress: number } | { readonly answer: string } | { readonly error: unknown };

/** Uploads a file and reports its progress: `toAction` gets the part that has been sent, from 0 to 1. Cancelling it cancels the upload. */
export function* uploadWithProgress(upload: UploadOptions, toAction: (progress: number) => Action): SagaGenerator<string> {
  const events = yield* call(follow, upload);
  try {
    while (true) {
      const event = yield* take(events);
      if ('error' in event) throw event.error;
      if ('answer' in event) return event.answer;
      yield* put(toAction(event.progress));
    }
  } finally {
    events.close();
  }
}

const follow = (upload: UploadOptions) =>
  eventChannel<Event>((emit) => {
    const end = new AbortController();
    uploadFile({ ...upload, signal: end.signal, onProgress: (progress) => emit({ progress }) }).then(
      (answer) => emit({ answer }),
      (error) => emit({ error }),
    );
    return () => end.abort();
  }, buffers.expanding());
