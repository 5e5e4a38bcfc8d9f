import { type ExamState, examStateLabels } from "./exam";

const tones: Partial<Record<ExamState, string>> = {
  UPCOMING: "info",
  OPEN: "good",
  ENDED: "warn",
};

export const ExamStateBadge = ({ state }: { state: ExamState }) => (
  <span className={`badge ${tones[state] ?? ""}`}>{examStateLabels[state]}</span>
);
