/** At most one call in each period: the first at once, all others together at its end. `cancel` drops those that wait, `flush` does them at once. */
export function throttle(work: () => void, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isWanted = false;

  function run() {
    work();
    isWanted = false;
    timer = setTimeout(() => {
      timer = undefined;
      if (isWanted) run();
    }, milliseconds);
  }

  function call() {
    if (timer) isWanted = true;
    else run();
  }
  call.cancel = () => {
    isWanted = false;
  };
  call.flush = () => {
    if (isWanted) work();
    isWanted = false;
  };
  return call;
}
