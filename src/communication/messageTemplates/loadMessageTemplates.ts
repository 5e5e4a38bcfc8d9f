import { lazyLibrary } from "../../core/loading/lazyLibrary";

export const loadMessageTemplates = lazyLibrary(() => import("./messageTemplates"));
