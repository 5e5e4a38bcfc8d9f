import { leadershipRoles } from "../../src/core/school/roles";
import { recordKindKeys } from "../../src/journal/records/recordKindKeys";
import { recordKinds } from "../../src/journal/records/recordKinds";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { joinTexts, streamText } from "../http/streamText";
import { showRecord } from "../journal/records/findRecords";
import { mayRead } from "../journal/records/recordRights";
import { visibleTo } from "../rights";
import type { StoredRecord } from "../store/records";
import { writeXml, type XmlElement, xmlValue } from "./writeXml";

/**
 * Exports the school's classes, accounts, records and history as one XML file. It contains no
 * passwords or PINs.
 */
export const journalArchive: ApiModule = (api) => {
  api.get("/export/journal.xml", (call) => {
    call.allow(leadershipRoles);
    const headers = { "Content-Type": "application/xml; charset=utf-8" };
    return new Response(streamText(call.http, joinTexts(composeArchive(call))), { headers });
  });
};

function composeArchive(call: Call): Generator<string> {
  const { store, school } = call;
  const { people } = store;
  const users = people.usersOf(school.id);
  const classIds = people.classIdsByUser(school.id);
  const parents = users.filter(({ role }) => role === "PARENT");

  return writeXml({
    name: "school",
    attributes: {
      format: "VovazEzozer XML v1",
      exportedAt: new Date().toISOString(),
      code: school.code,
      name: school.name,
      year: school.settings.year,
    },
    sections: [
      [
        "classes",
        people
          .classesOf(school.id)
          .map(({ schoolId: _, ...attributes }) => ({ name: "class", attributes })),
      ],
      [
        "accounts",
        users.map(({ id, name, email, role, active, createdAt }) => ({
          name: "account",
          attributes: { id, name, email, role, active, createdAt },
        })),
      ],
      [
        "links",
        [
          ...[...classIds].flatMap(([accountId, ids]) =>
            ids.map((classId) => ({ name: "member", attributes: { classId, accountId } })),
          ),
          ...parents.flatMap(({ id: parentId }) =>
            people
              .childrenOf(parentId)
              .map((childId) => ({ name: "guardian", attributes: { parentId, childId } })),
          ),
        ],
      ],
      ["journal", journalEntries(call)],
      ["changes", changes(call)],
    ],
  });
}

/** A large school has more than a million, so this never holds all of them in memory. */
function* journalEntries(call: Call): Generator<XmlElement> {
  const { store, school, user } = call;
  const visible = visibleTo(store, user);
  // Leave out confidential records: nobody could control who reads them in a file.
  const kinds = recordKindKeys.filter((kind) => !recordKinds[kind].private);
  // The empty id finds the records that belong to no class.
  const classIds = ["", ...store.people.classesOf(school.id).map(({ id }) => id)];
  for (const kind of kinds) {
    for (const classId of classIds) {
      for (const records of store.records.partsWithArchived(school.id, kind, classId)) {
        for (const record of records) {
          if (mayRead(user, visible, record)) yield describeRecord(call, record);
        }
      }
    }
  }
}

function* changes({ store, school }: Call): Generator<XmlElement> {
  let before: number | undefined;
  while (true) {
    const entries = store.audit.newest(school.id, 1000, before);
    if (!entries.length) return;
    for (const { createdAt, actor, action, entityId } of entries) {
      yield { name: "change", attributes: { createdAt, actor, action, entityId } };
    }
    before = entries.at(-1)?.id;
  }
}

function describeRecord(call: Call, record: StoredRecord): XmlElement {
  const { data, ...attributes } = showRecord(call, record);
  const earlier = record.version > 1 ? call.store.records.history(record.id) : [];
  return {
    name: "entry",
    attributes: { kind: record.kind, ...attributes, archived: record.archived },
    children: [
      xmlValue("data", data),
      ...earlier.map(({ recordId: _, data, ...attributes }) => ({
        name: "version",
        attributes,
        children: [xmlValue("data", data)],
      })),
    ],
  };
}
