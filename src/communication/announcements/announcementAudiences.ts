import { ownEntry } from "../../core/text/ownEntry";
import type { Announcement } from "./acknowledgements";

/** The possible recipients of an announcement to the whole school, in the order of the choices. */
export const announcementAudienceLabels: Record<Announcement["audience"], string> = {
  Wszyscy: "Cała społeczność szkoły",
  Rodzice: "Rodzice",
  Uczniowie: "Uczniowie",
  Pracownicy: "Pracownicy szkoły",
};

export const audienceLabel = (audience: string) =>
  ownEntry(announcementAudienceLabels, audience) ?? audience;
