/** Waits for the answer, and throws the failure if it takes too long. */
export async function inTime<Answer>(answer: Promise<Answer>, milliseconds: number, failure: string) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(failure), milliseconds);
  });
  try {
    return await Promise.race([answer, tooLate]);
  } finally {
    clearTimeout(timer);
  }
}
