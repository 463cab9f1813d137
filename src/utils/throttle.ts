/** Calls `work` at most once in each period: at once, and again at its end if more calls came. `cancel` drops a waiting call, `flush` runs it now. */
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
