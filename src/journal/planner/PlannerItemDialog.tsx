import { Link } from "react-router";
import { Modal } from "../../core/kit/Modal";
import type { PlannerAssignment, PlannerEvent } from "./plannerWeek";

interface PlannerItemDialogProps {
  item: PlannerEvent | PlannerAssignment;
  onClose: () => void;
}

/** Shows an event or an assignment, with a link to its page. */
export function PlannerItemDialog({ item, onClose }: PlannerItemDialogProps) {
  const { kind, data } = item;
  const text = kind === "events" ? data.description : data.instructions;
  const location = kind === "events" ? data.location : "";
  return (
    <Modal title={data.title} plainTitle brief onClose={onClose}>
      <div className="modal-body">
        {text && (
          <p className="written" translate="no">
            {text}
          </p>
        )}
        {location && <p translate="no">{location}</p>}
      </div>
      <footer className="modal-foot">
        <Link className="button primary" to={`/app/${kind}`}>
          {kind === "assignments" ? "Otwórz zadania" : "Otwórz kalendarz"}
        </Link>
      </footer>
    </Modal>
  );
}
