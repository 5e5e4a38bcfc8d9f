import { useSchool } from "../../core/school/SchoolContext";
import { useUiText } from "../../core/translation/useUiText";
import { parseVoiceCommand, type VoiceCommand } from "./parseVoiceCommand";

/** What the text would open for the signed-in user. */
export function useVoiceCommand(text: string): VoiceCommand | undefined {
  const { user, permissions } = useSchool().b;
  return parseVoiceCommand(text, user.role, permissions, useUiText());
}
