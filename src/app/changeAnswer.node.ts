type Answer = Readonly<Record<string, unknown>>;

/** The service's next answer from an address that ends like this is replaced, once. What was asked for is done all the same. */
export function changeAnswer(end: string, change: (answer: Answer) => unknown) {
  const { fetch } = globalThis;
  let isChanged = false;
  globalThis.fetch = async (...request) => {
    const answer = await fetch(...request);
    if (isChanged || !new URL(String(request[0])).pathname.endsWith(end)) return answer;
    isChanged = true;
    return Response.json(change(await answer.json()), answer);
  };
}
