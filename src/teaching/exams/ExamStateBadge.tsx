import { type ExamState, examStateLabels } from "./exam";

export const ExamStateBadge = ({ state }: { state: ExamState }) => (
  <span className={`badge exam-state ${state.toLowerCase()}`}>{examStateLabels[state]}</span>
);
