import type {
  CampaignReviewStatus,
  SponsorCampaign,
} from "../../../src/administration/campaigns/campaign";
import type { SchoolDatabase } from "../../store/openDatabase";
import type { Store } from "../../store/openStore";

export type MediaKind = "image" | "video";

export interface Media {
  type: string;
  bytes: Buffer;
}

type Texts = Pick<SponsorCampaign, "sponsor" | "title" | "description">;
type Schedule = Pick<SponsorCampaign, "enabled" | "startsAt" | "endsAt" | "seconds">;

export interface CampaignData extends Texts, Schedule {
  reviewStatus: CampaignReviewStatus;
  reviewNote?: string;
  hasImage: boolean;
  hasVideo: boolean;
  /** When an automatic check of its picture or clip was requested. */
  screenedFrom?: string;
}

export interface StoredCampaign {
  id: string;
  /** Only test schools see it. */
  isTest: boolean;
  version: number;
  createdAt: string;
  data: CampaignData;
}

interface StoredReport {
  id: string;
  campaignId: string;
  userId: string;
  /** The version of the campaign that the user reported. */
  version: number;
  category: string;
  createdAt: string;
  status: string;
  note: string;
}

type CampaignRow = Omit<StoredCampaign, "isTest" | "data"> & { isTest: number; data: string };

const read = ({ id, isTest, version, createdAt, data }: CampaignRow) =>
  ({
    id,
    isTest: isTest === 1,
    version,
    createdAt,
    data: JSON.parse(data),
  }) satisfies StoredCampaign;

/** Sponsored campaigns with their pictures and clips, and the users' reports about them. */
export const campaignsIn = (store: Store) => store.part(campaignStore);

function campaignStore(database: SchoolDatabase) {
  const all = database.prepare<[], CampaignRow>(
    "SELECT * FROM campaigns ORDER BY createdAt DESC, rowid DESC",
  );
  const byId = database.prepare<[string], CampaignRow>("SELECT * FROM campaigns WHERE id = ?");
  const save = database.prepare<CampaignRow>(`
    INSERT INTO campaigns (id, isTest, version, createdAt, data)
    VALUES (@id, @isTest, @version, @createdAt, @data)
    ON CONFLICT (id) DO UPDATE SET version = @version, data = @data`);
  const remove = database.prepare<[string]>("DELETE FROM campaigns WHERE id = ?");

  const media = database.prepare<[string, MediaKind], Media>(
    "SELECT type, bytes FROM campaignMedia WHERE campaignId = ? AND kind = ?",
  );
  const saveMedia = database.prepare<[string, MediaKind, string, Buffer]>(`
    INSERT OR REPLACE INTO campaignMedia (campaignId, kind, type, bytes) VALUES (?, ?, ?, ?)`);
  const removeMedia = database.prepare<[string, MediaKind]>(
    "DELETE FROM campaignMedia WHERE campaignId = ? AND kind = ?",
  );

  const reports = database.prepare<[], StoredReport>(
    "SELECT * FROM campaignReports ORDER BY status = 'OPEN' DESC, createdAt DESC, rowid DESC",
  );
  const addReport = database.prepare<StoredReport>(`
    INSERT INTO campaignReports
      (id, campaignId, userId, version, category, createdAt, status, note)
    VALUES (@id, @campaignId, @userId, @version, @category, @createdAt, @status, @note)
    ON CONFLICT (campaignId, userId, version, category) DO UPDATE SET createdAt = @createdAt,
      status = @status, note = @note WHERE status <> 'OPEN'`);
  const decide = database.prepare<Pick<StoredReport, "id" | "status" | "note">>(
    "UPDATE campaignReports SET status = @status, note = @note WHERE id = @id",
  );

  return {
    /** Newest first. */
    all: (): StoredCampaign[] => all.all().map(read),
    find(id: string): StoredCampaign | undefined {
      const row = byId.get(id);
      return row && read(row);
    },
    save: ({ isTest, data, ...campaign }: StoredCampaign) =>
      save.run({ ...campaign, isTest: Number(isTest), data: JSON.stringify(data) }),
    remove: (id: string) => remove.run(id),
    media: (id: string, kind: MediaKind) => media.get(id, kind),
    saveMedia: (id: string, kind: MediaKind, { type, bytes }: Media) =>
      saveMedia.run(id, kind, type, bytes),
    removeMedia: (id: string, kind: MediaKind) => removeMedia.run(id, kind),
    /** Open reports first. Within both groups, the newest first. */
    reports: (): StoredReport[] => reports.all(),
    /** Adds a report. If the user has sent the same one before, it is opened again instead. */
    addReport: (report: StoredReport) => addReport.run(report),
    decide: (report: Pick<StoredReport, "id" | "status" | "note">) => decide.run(report),
  };
}
