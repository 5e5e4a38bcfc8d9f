import { ApiError } from "../api/apiError";
import { announce } from "./schoolEvents";

/** Passes a failure on. Where someone else was quicker, open screens read what the school has now. */
export function tellOfConflict(error: unknown): never {
  if (error instanceof ApiError && error.status === 409) announce("vs:school");
  throw error;
}
