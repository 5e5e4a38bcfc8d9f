import buildClient from "./buildClient";

await buildClient();
