import { Modal } from "../../core/kit/Modal";
import { LoadedList } from "../../core/lists/LoadedList";
import type { useRecordList } from "./useRecordList";

interface ReloadingRecordDialogProps {
  title: string;
  list: ReturnType<typeof useRecordList>;
  onClose: () => void;
}

/**
 * Replaces the dialog of a changed record while the list reloads, and when the record is no longer
 * listed.
 */
export function ReloadingRecordDialog({ title, list, onClose }: ReloadingRecordDialogProps) {
  return (
    <Modal wide title={title} onClose={onClose}>
      <div className="modal-body">
        <LoadedList
          from={{ ...list, loading: list.busy }}
          items={[]}
          empty="Tego wpisu nie ma już na liście"
          emptyText="Jego historia pozostała w szkole."
        >
          {() => null}
        </LoadedList>
      </div>
    </Modal>
  );
}
