import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { type Loaded, useLoad } from "../../core/loading/useLoad";
import type { SchoolEvent } from "../../core/school/schoolEvents";
import { recordFields } from "./recordFields";
import type { RecordKindKey } from "./recordKinds";
import { firstText } from "./recordText";
import type { SchoolRecord } from "./schoolRecord";

/** Maps the fields that contain a record's ID to the kind of that record. */
const linkedKinds = {
  lessonId: "lessons",
  assignmentId: "assignments",
  projectId: "projects",
} as const satisfies Record<string, RecordKindKey>;

type LinkedKey = keyof typeof linkedKinds;

export type LinkedRecords = Partial<Record<LinkedKey, readonly SchoolRecord[]>>;

export const isLinkedKey = (key: string): key is LinkedKey => Object.hasOwn(linkedKinds, key);

/** Loads the records that a kind's fields can link to, by field key. */
export function useLinkedRecords(
  kind: RecordKindKey,
  { on }: { on?: readonly SchoolEvent[] } = {},
): Loaded<LinkedRecords> {
  const keys = recordFields[kind].map(({ key }) => key).filter(isLinkedKey);
  return useLoad<LinkedRecords>(keys.length ? keys.join(" ") : undefined, {
    on,
    read: async (signal) =>
      Object.fromEntries(
        await Promise.all(
          keys.map(async (key) => {
            const path = apiPath`/records/${linkedKinds[key]}`;
            const { items } = await apiJson<{ items: SchoolRecord[] }>(path, { signal });
            return [key, items] as const;
          }),
        ),
      ),
  });
}

/** The record that this one belongs to, such as a submission's assignment. */
export function findLinkedRecord({ data }: SchoolRecord, linked: LinkedRecords = {}) {
  const key = Object.keys(data).find(isLinkedKey);
  return key && linked[key]?.find(({ id }) => id === data[key]);
}

/** The text for a linked record in choices and details. */
export const linkedLabel = ({ data }: SchoolRecord): string =>
  [firstText(data.title, data.subject), firstText(data.day, data.due)].filter(Boolean).join(" · ");
