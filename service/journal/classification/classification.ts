import { leadershipRoles } from "../../../src/core/school/roles";
import { notifyAll } from "../../communication/notify";
import { jsonFile } from "../../files/digestedFile";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import { checkYearOpen } from "../year/yearLock";
import { decideStatement } from "./decideStatement";
import { listStatements, readPublications, showStatement } from "./readStatements";
import { checkTeachers, classRoster, setUpStatement } from "./setUpStatement";
import { newStatementInput } from "./statementInput";
import { noticesOfNewStatement } from "./statementNotices";
import { statementsIn } from "./statementStore";
import { writeEntry } from "./writeEntry";

/**
 * Statements: the mid-year or annual grades of a class. Its teachers write them, the school's
 * leaders approve them, and each published version stays unchanged.
 */
export const classification: ApiModule = (api) => {
  api.get("/classification", listStatements);

  api.get("/classification/:id", showStatement);

  api.post(
    "/classification",
    { activity: "classification", history: inHistory("classification", "dodano") },
    createStatement,
  );

  api.put(
    "/classification/:id/entry",
    { activity: "classification", history: inHistory("classification", "zmieniono") },
    writeEntry,
  );

  api.post(
    "/classification/:id/decision",
    { activity: "classification", history: inHistory("classification", "zapisano decyzję") },
    decideStatement,
  );

  api.put(
    "/classification/:id/configuration",
    { activity: "classification", history: inHistory("classification", "zmieniono") },
    setUpStatement,
  );

  api.get("/classification/:id/publications/:file", (call) => {
    const statement = statementsIn(call.store).find(call.school.id, call.params.id);
    const found =
      statement &&
      readPublications(call, statement).find(({ id }) => `${id}.json` === call.params.file);
    if (!found) throw Refusal.notFound();
    return jsonFile(found);
  });
};

function createStatement(call: Call): { id: string } {
  call.allow(leadershipRoles);
  const { store, school, user } = call;
  const input = call.read(newStatementInput);
  const visible = visibleTo(store, user);
  const schoolClass = visible.classes.find(({ id }) => id === input.classId);
  if (!schoolClass) throw Refusal.field("classId", "Wybierz klasę z listy.");
  if (schoolClass.year !== input.year) {
    throw Refusal.field("year", "Ta klasa należy do innego roku szkolnego.");
  }
  checkYearOpen(call, input.year);
  checkTeachers(call, input.classId, input.subjects);
  const statement = statementsIn(store).add(school.id, user.id, {
    ...input,
    className: schoolClass.name,
    status: "DRAFT",
    roster: classRoster(visible, input.classId),
    steps: [],
  });
  notifyAll(call, noticesOfNewStatement(statement));
  call.reloadScreens();
  return { id: statement.id };
}
