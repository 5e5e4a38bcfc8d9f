import { activityStore } from "./activity";
import { auditStore } from "./audit";
import { cacheUntilChanged } from "./cacheUntilChanged";
import { demoRecordReplacer } from "./demoRecords";
import { documentStore } from "./documents";
import { spaceEraser } from "./eraseSpace";
import { mailStore } from "./mails";
import { openDatabase, type SchoolDatabase } from "./openDatabase";
import { operationStore } from "./operations";
import { platformSettingStore } from "./platformSettings";
import { recordStore } from "./records";
import { registrationStore } from "./registrations";
import { sessionStore } from "./sessions";
import { copyOf, fillFrom, type StoreCopy } from "./storeCopy";
import { userStore } from "./users";
import { openVault } from "./vault";

export type Store = ReturnType<typeof openStore>;

/** Opens all data of the server. A new store can start from a copy. */
export function openStore(file: string, initialData?: StoreCopy) {
  const database = openDatabase(file);
  if (initialData) fillFrom(initialData, database);
  const cached = cacheUntilChanged(database);
  const records = recordStore(database);
  const vault = openVault(file);
  const sessions = sessionStore(database, vault);
  const operations = operationStore(database, vault);
  const registrations = registrationStore(database);
  const mails = mailStore(database, file);

  return {
    cached,
    people: userStore(database, cached, vault),
    registrations,
    sessions,
    records,
    replaceDemoRecords: demoRecordReplacer(database, records),
    collection: documentStore(database),
    operations,
    activity: activityStore(database),
    audit: auditStore(database),
    platformSettings: platformSettingStore(database),
    vault,
    mails,
    part: openParts(database),
    removeExpired() {
      for (const { removeExpired } of [sessions, operations, registrations, mails]) removeExpired();
    },
    eraseSpace: spaceEraser(database),
    copy: () => copyOf(database),
    write: database.write,
    isOpen: database.isOpen,
    close: database.close,
  };
}

/**
 * Returns `store.part`, which opens the functions for tables that only one subject uses. They are
 * in that subject's folder, for example `export const plansIn = (store: Store) =>
 * store.part(planStore)`. Each part is opened once, on its first use.
 */
function openParts(database: SchoolDatabase) {
  const parts = new Map<unknown, unknown>();
  return <Part>(open: (database: SchoolDatabase) => Part): Part => {
    if (!parts.has(open)) parts.set(open, open(database));
    return parts.get(open) as Part;
  };
}
