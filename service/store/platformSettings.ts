import { Refusal } from "../http/refusal";
import type { SchoolDatabase } from "./openDatabase";

interface SettingsRow {
  name: string;
  scope: string;
  version: number;
  data: string;
}

/**
 * Settings of the whole platform, made by its operators. Real schools and test schools have
 * separate ones, with the scopes "LIVE" and "TEST".
 */
export function platformSettingStore(database: SchoolDatabase) {
  const byName = database.prepare<[string, string], SettingsRow>(
    "SELECT * FROM platformSettings WHERE name = ? AND scope = ?",
  );
  const save = database.prepare<SettingsRow>(`
    INSERT INTO platformSettings (name, scope, version, data)
    VALUES (@name, @scope, @version, @data)
    ON CONFLICT (name, scope) DO UPDATE SET version = @version, data = @data`);

  return function platformSettings<Data>(name: string) {
    return {
      find(scope: string): { version: number; data: Data } | undefined {
        const row = byName.get(name, scope);
        return row && { version: row.version, data: JSON.parse(row.data) };
      },
      /**
       * Saves the data. `version` is the one that the user has seen, or 0 if there was none. Saving
       * the same data again changes nothing, since the response to an earlier try may have been
       * lost.
       */
      save(scope: string, data: Data, version: number): void {
        const text = JSON.stringify(data);
        const row = byName.get(name, scope);
        if (row?.data === text) return;
        if (version !== (row?.version ?? 0)) throw Refusal.stale();
        save.run({ name, scope, version: version + 1, data: text });
      },
    };
  };
}
