/*
 * Chooses the photo and the laptop and phone screens for an audience's page. The Record type
 * demands an entry for each audience id, while rolePhotoOf also accepts any other string and falls
 * back to the school.
 */
import { ownEntry } from "../../core/text/ownEntry";
import type { AudienceId } from "../audiences/audienceCards";
import type { HeroStageProps } from "../showcase/HeroStage";

/**
 * Spread into four of the entries, so a new photo here changes all four and the fallback; the
 * description must change with it.
 */
const school = { photo: "school", photoAlt: "Budynek nowoczesnej szkoły podstawowej" };

/** The photo and the two screens at the top of each audience's page. */
export const rolePhotos: Record<AudienceId, HeroStageProps> = {
  ucznia: {
    photo: "classroom",
    photoAlt: "Jasna, nowoczesna sala lekcyjna",
    laptop: "s-quests",
    phone: "s-start",
  },
  nauczyciela: {
    photo: "room",
    photoAlt: "Sala lekcyjna przygotowana do zajęć",
    laptop: "t-lab",
    phone: "t-start",
  },
  rodzica: { ...school, laptop: "p-start", phone: "p-start" },
  dyrektora: { ...school, laptop: "d-start", phone: "d-reports" },
  szkoly: { ...school, laptop: "d-start", phone: "t-start" },
  samorzadu: { ...school, laptop: "d-reports", phone: "d-start" },
  ministerstwa: {
    photo: "room",
    photoAlt: "Nowoczesna sala lekcyjna przygotowana do zajęć",
    laptop: "d-reports",
    phone: "s-start",
  },
};

/** An unknown audience gets the school's photo and screens. */
export const rolePhotoOf = (id: string) => ownEntry(rolePhotos, id) ?? rolePhotos.szkoly;
