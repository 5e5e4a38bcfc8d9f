import { leadershipRoles } from "../../src/core/school/roles";
import { recordKindKeys } from "../../src/journal/records/recordKindKeys";
import { recordKinds } from "../../src/journal/records/recordKinds";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { readRecords, showRecord } from "../journal/records/findRecords";
import type { StoredRecord } from "../store/records";
import { writeXml, type XmlElement, xmlValue } from "./writeXml";

/** A limit that no school's history reaches. */
const ALL = 1e9;

/**
 * Exports the school's classes, accounts, records and history as one XML file. It contains no
 * passwords or PINs.
 */
export const journalArchive: ApiModule = (api) => {
  api.get("/export/journal.xml", (call) => {
    call.allow(leadershipRoles);
    const xml = writeXml(composeArchive(call));
    return new Response(xml, { headers: { "Content-Type": "application/xml; charset=utf-8" } });
  });
};

function composeArchive(call: Call): XmlElement {
  const { store, school } = call;
  const { people, audit } = store;
  const users = people.usersOf(school.id);
  const classIds = people.classIdsByUser(school.id);
  const parents = users.filter(({ role }) => role === "PARENT");
  // Leave out confidential records: nobody could control who reads them in a file.
  const kinds = recordKindKeys.filter((kind) => !recordKinds[kind].private);

  return {
    name: "school",
    attributes: {
      format: "VovazEzozer XML v1",
      exportedAt: new Date().toISOString(),
      code: school.code,
      name: school.name,
      year: school.settings.year,
    },
    children: [
      {
        name: "classes",
        children: people
          .classesOf(school.id)
          .map(({ schoolId: _, ...attributes }) => ({ name: "class", attributes })),
      },
      {
        name: "accounts",
        children: users.map(({ id, name, email, role, active, createdAt }) => ({
          name: "account",
          attributes: { id, name, email, role, active, createdAt },
        })),
      },
      {
        name: "links",
        children: [
          ...[...classIds].flatMap(([accountId, ids]) =>
            ids.map((classId) => ({ name: "member", attributes: { classId, accountId } })),
          ),
          ...parents.flatMap(({ id: parentId }) =>
            people
              .childrenOf(parentId)
              .map((childId) => ({ name: "guardian", attributes: { parentId, childId } })),
          ),
        ],
      },
      {
        name: "journal",
        children: kinds.flatMap((kind) =>
          [...readRecords(call, kind), ...readRecords(call, kind, "archived")].map((record) =>
            writeRecord(call, record),
          ),
        ),
      },
      {
        name: "changes",
        children: audit.newest(school.id, ALL).map(({ createdAt, actor, action, entityId }) => ({
          name: "change",
          attributes: { createdAt, actor, action, entityId },
        })),
      },
    ],
  };
}

function writeRecord(call: Call, record: StoredRecord): XmlElement {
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
