import { ownEntry } from "../../core/text/ownEntry";
import type { AnnouncementData } from "./acknowledgements";

/** The possible recipients of an announcement to the whole school, in the order of the choices. */
export const announcementAudienceLabels: Record<AnnouncementData["audience"], string> = {
  Wszyscy: "Cała społeczność szkoły",
  Rodzice: "Rodzice",
  Uczniowie: "Uczniowie",
  Pracownicy: "Pracownicy szkoły",
};

export const audienceLabel = (audience: string) =>
  ownEntry(announcementAudienceLabels, audience) ?? audience;
