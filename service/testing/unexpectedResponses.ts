import type { Visitor } from "./openSchool";

interface Endpoint {
  method: string;
  /** The whole path, such as "/api/v1/clubs/:id". */
  path: string;
}

/**
 * Sends an empty request to each endpoint, with unknown ids. Returns the endpoints that respond
 * with another status than the expected one.
 */
export async function unexpectedResponses(
  expected: number,
  who: Visitor,
  endpoints: readonly Endpoint[],
) {
  const responses = await Promise.all(
    endpoints.map(async ({ method, path }) => {
      const address = path.replaceAll(/:\w+/g, crypto.randomUUID());
      const body = method === "GET" ? undefined : "{}";
      const { status } = await who.fetch(address, { method, body });
      return { endpoint: `${method} ${path}`, status };
    }),
  );
  return responses.filter(({ status }) => status !== expected);
}
