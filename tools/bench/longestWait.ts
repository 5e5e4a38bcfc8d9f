import { demoSchoolId } from "../../service/demo/ids";
import { openSession } from "../../service/http/signIn";
import type { Store } from "../../service/store/openStore";
import { demoSignIn } from "../localSchool";
import type { Measure } from "./measures";

/** Requests that keep the server busy: each with its path, and the body if it is a POST request. */
type SlowRequests = (store: Store) => readonly (readonly [path: string, body?: object])[];

export const archive: SlowRequests = () => [["/export/journal.xml"]];

export const classSignsIn: SlowRequests = ({ people }) =>
  people
    .usersOf(demoSchoolId)
    .filter(({ role }) => role === "STUDENT")
    .slice(0, 30)
    .map(({ id: studentId }) => {
      const { schoolCode, pin } = demoSignIn;
      return ["/auth/pin", { schoolCode, studentId, pin }];
    });

/** The longest time that another user of a large school waits for a small response meanwhile. */
export function longestWait(slowRequests: SlowRequests): Measure {
  return async ({ largeSchool }) => {
    const { store, address, userOf } = await largeSchool();
    const { token } = openSession(store, userOf("director"));
    const headers = { Authorization: `Bearer ${token}`, "Content-Type": "application/json" };
    async function request(path: string, body?: object): Promise<void> {
      const init = body && { method: "POST", body: JSON.stringify(body) };
      const response = await fetch(`${address}/api/v1${path}`, { headers, ...init });
      await response.arrayBuffer();
      if (!response.ok) throw new Error(`${path}: ${response.status}`);
    }
    return async () => {
      let isRunning = true;
      const slow = Promise.all(slowRequests(store).map((one) => request(...one))).finally(() => {
        isRunning = false;
      });
      let longest = 0;
      while (isRunning) {
        const start = performance.now();
        await request("/auth/me");
        longest = Math.max(longest, performance.now() - start);
      }
      await slow;
      return longest;
    };
  };
}
