import { type Role, teachingStaffRoles } from "../../../core/school/roles";
import type { StoryTexts } from "./MissionStory";

/** What the reader may talk over at home or in class; who has neither child nor class gets none. */
export function talkPrompt(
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
