/*
 * Hands lazyLibrary a way to import the lesson library, so that importing this module does not by
 * itself pull in all the lesson texts.
 */
import { lazyLibrary } from "../../core/loading/lazyLibrary";

/**
 * The import sits inside a function, which leaves the moment of loading to lazyLibrary.
 */
export const loadLessonPlans = lazyLibrary(() => import("./lessonPlans"));
