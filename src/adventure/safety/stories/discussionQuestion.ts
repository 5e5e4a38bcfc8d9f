import { type Role, teachingStaffRoles } from "../../../core/school/roles";
import type { StoryTexts } from "./MissionStory";

/** A question to discuss at home or in class; undefined for users without a child or a class. */
export function discussionQuestion(
  { parentTalk, classTalk }: StoryTexts,
  role: Role,
): { title: string; text: string } | undefined {
  if (role === "STUDENT") return { title: "Porozmawiaj w domu", text: parentTalk };
  if (role === "PARENT") return { title: "Pytanie do rozmowy z dzieckiem", text: parentTalk };
  if (teachingStaffRoles.includes(role)) {
    return { title: "Pytanie do rozmowy w klasie", text: classTalk };
  }
  return undefined;
}
