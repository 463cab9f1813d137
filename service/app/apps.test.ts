import { expect, test, vi } from 'vitest';
import { createServer } from '../server';

test('the line for events is never silent for long: phones would give it up', async () => {
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  const server = await createServer();
  const { body } = await fetch(`${await server.listen({ port: 0 })}/desk/events`);
  const reader = body?.getReader();
  await reader?.read();
  vi.advanceTimersByTime(10_000);
  expect(new TextDecoder().decode((await reader?.read())?.value)).toBe(':\n\n');
  await reader?.cancel();
  await server.close();
  vi.useRealTimers();
});
