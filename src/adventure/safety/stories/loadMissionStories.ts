/*
 * Puts the stories behind a dynamic import, so that they can load on demand.
 */
import { lazyLibrary } from "../../../core/loading/lazyLibrary";

export const loadMissionStories = lazyLibrary(() => import("./missionStories"));
