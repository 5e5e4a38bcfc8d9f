import { scoreSearchMatch } from "../../src/core/search/scoreSearchMatch";
import type { SearchResponse } from "../../src/dashboards/search/searchItem";
import { recordKindKeys } from "../../src/journal/records/recordKindKeys";
import { recordKinds } from "../../src/journal/records/recordKinds";
import { recordRules } from "../../src/journal/records/recordRules";
import { recordDay } from "../../src/journal/records/recordText";
import type { ApiModule } from "../http/api";
import { readRecords, showRecord } from "../journal/records/findRecords";
import { visibleTo } from "../rights";
import { isKind, type StoredRecord } from "../store/records";

/**
 * How many records of each kind are searched, the newest first. With one limit for all kinds, a
 * large school's lessons would leave no room for others.
 */
const MAX_SEARCHED = 1500;
const MAX_RESULTS = 60;

/** Searches the titles of all records that the user may see. */
export const search: ApiModule = (api) => {
  api.get("/search", (call): SearchResponse => {
    const { store, user } = call;
    const query = call.query("q").trim();
    if (!query) return { items: [], limited: false };
    const visible = visibleTo(store, user);
    const classNames = new Map(visible.classes.map(({ id, name }) => [id, name]));
    const readable = titledKinds
      .filter((kind) => recordKinds[kind].read.includes(user.role))
      .map((kind): readonly StoredRecord[] => readRecords(call, kind));

    const items = readable
      .flatMap((records) => records.slice(0, MAX_SEARCHED))
      .sort((one, other) => other.createdAt.localeCompare(one.createdAt))
      .map((record) => ({ record, score: scoreSearchMatch(query, titleOf(record)) }))
      .filter(({ score }) => score > 0)
      .sort((one, other) => other.score - one.score)
      .slice(0, MAX_RESULTS)
      .map(({ record, score }) => {
        const { singular, icon } = recordKinds[record.kind];
        const about = [
          singular,
          classNames.get(record.classId),
          recordDay(showRecord(call, record)),
        ];
        return {
          id: record.id,
          title: titleOf(record),
          description: about.filter(Boolean).join(" · "),
          icon,
          path: `/app/${screenOf(record)}?open=${record.id}`,
          score,
        };
      });
    return { items, limited: readable.some(({ length }) => length > MAX_SEARCHED) };
  });
};

/**
 * Skip kinds without a title, such as attendance and grades: a large school has hundreds of
 * thousands.
 */
const titledKinds = recordKindKeys.filter((kind) => "title" in recordRules[kind].shape);

const titleOf = ({ data }: StoredRecord): string => ("title" in data && data.title) || "";

const screenOf = (record: StoredRecord) =>
  isKind(record, "events") && record.data.type === "Wycieczka" ? "trips" : record.kind;
