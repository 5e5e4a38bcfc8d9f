import { ownEntry } from "../../core/text/ownEntry";
import type { Announcement } from "./acknowledgements";

/** Whom a whole school's announcement can reach, in the order of choice. */
export const announcementAudienceLabels: Record<Announcement["audience"], string> = {
  Wszyscy: "Cała społeczność szkoły",
  Rodzice: "Rodzice",
  Uczniowie: "Uczniowie",
  Pracownicy: "Pracownicy szkoły",
};

export const audienceLabel = (audience: string) =>
  ownEntry(announcementAudienceLabels, audience) ?? audience;
