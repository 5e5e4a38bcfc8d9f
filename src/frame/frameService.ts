import type { ComponentType } from "react";
import { lazyPart } from "../core/loading/lazyPart";

let tellThatScreenStands = () => {};
const firstScreen = new Promise<void>((resolve) => {
  tellThatScreenStands = resolve;
});

/** To be called by what is drawn with each screen, and not before. */
export const screenStands = () => tellThatScreenStands();

/**
 * Something that lives beside the screens for as long as someone is signed in. Its module is fetched
 * once the first screen stands.
 */
export const frameService = <Props extends object>(
  fetchService: () => Promise<ComponentType<Props>>,
) =>
  lazyPart(async () => {
    await firstScreen;
    return fetchService();
  });
