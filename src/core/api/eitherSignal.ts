/** Aborts with the first of two signals. Safari up to 17.3 has no `AbortSignal.any`. */
export function eitherSignal(one: AbortSignal, other: AbortSignal): AbortSignal {
  const either = new AbortController();
  for (const signal of [one, other]) {
    const end = () => either.abort(signal.reason);
    if (signal.aborted) end();
    else signal.addEventListener("abort", end, { signal: either.signal });
  }
  return either.signal;
}
