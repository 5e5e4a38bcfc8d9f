import { ApiError } from "../api/apiError";
import { announce } from "./schoolEvents";

/** Rethrows an error. After a conflict (status 409), open screens also reload the server's data. */
export function reloadAfterConflict(error: unknown): never {
  if (error instanceof ApiError && error.status === 409) announce("vs:school");
  throw error;
}
