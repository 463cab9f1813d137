let sleeping = 0;

/** How many requests are being delayed on purpose. */
export const getSleepingCount = () => sleeping;

export async function wait(milliseconds: number) {
  sleeping += 1;
  await new Promise((resolve) => setTimeout(resolve, milliseconds));
  sleeping -= 1;
}
