/*
 * Builds the client, and only then starts the service.
 */
import buildClient from "./buildClient";

await buildClient();
await import("../service/main");
