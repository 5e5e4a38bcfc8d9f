import buildClient from "./buildClient";
import { chosenPort } from "./freePort";

// Asked first, so that nobody waits for the build of a start that cannot succeed.
await chosenPort();
await buildClient();
await import("../service/main");
