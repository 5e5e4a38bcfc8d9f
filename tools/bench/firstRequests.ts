import { demoSchoolId } from "../../service/demo/ids";
import { openSession } from "../../service/http/signIn";
import { demoSignIn, type LocalSchool, type Person } from "../localSchool";
import type { Bench, Measure } from "./measures";

const requests: [Person, string][] = [
  ["teacher", "/dashboard/teacher"],
  ["teacher", "/records/attendance"],
  ["teacher", "/messages/threads"],
  ["teacher", "/search?q=matematyka"],
  ["parent", "/dashboard/parent"],
  ["parent", "/records/attendance"],
  ["parent", "/messages/threads"],
  ["student", "/school/overview"],
  ["student", "/records/grades"],
];

/** Measures how long the server takes for a user's first requests, without a page. */
export function firstRequests(
  chooseSchool: (bench: Bench) => LocalSchool | Promise<LocalSchool>,
): Measure {
  return async (bench) => {
    const { store, address, userOf } = await chooseSchool(bench);
    const { records } = store;
    let [entry] = records.list(demoSchoolId, "attendance", demoSignIn.studentId);
    /**
     * Makes caches outdated, as in a real school, where another user has always just saved
     * something.
     */
    const saveAgain = () => {
      if (!entry) throw new Error("The demo school has no attendance.");
      entry = { ...entry, version: entry.version + 1 };
      records.save(entry, "", "");
    };
    const prepared = requests.map(([person, path]) => {
      const { token } = openSession(store, { ...userOf(person), mfaRequired: false });
      return { path, headers: { Authorization: `Bearer ${token}` } };
    });
    return async () => {
      let time = 0;
      for (const { path, headers } of prepared) {
        saveAgain();
        const start = performance.now();
        const response = await fetch(`${address}/api/v1${path}`, { headers });
        await response.text();
        if (!response.ok) throw new Error(`${path}: ${response.status}`);
        time += performance.now() - start;
      }
      return time;
    };
  };
}
