import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import type { BoardView } from "./boards";

/** Loads what the class sees now. The key is part of the board's link. */
export const readBoard = (id: string, key: string, signal?: AbortSignal) =>
  apiJson<BoardView>(apiPath`/board-view/${id}?key=${key}`, { signal });
