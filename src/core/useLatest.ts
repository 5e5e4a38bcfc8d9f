import { type RefObject, useInsertionEffect, useRef } from "react";

/**
 * The value of the last render, for handlers that run later or must not change with each render.
 * Effects use `useEffectEvent` instead.
 */
export function useLatest<Value>(value: Value): RefObject<Value> {
  const latest = useRef(value);
  // Before all other effects, which may call such a handler.
  useInsertionEffect(() => {
    latest.current = value;
  });
  return latest;
}
