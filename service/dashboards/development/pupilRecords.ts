import type { RecordKindKey } from "../../../src/journal/records/recordKinds";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { mayRead } from "../../journal/records/recordRights";
import { visibleTo } from "../../rights";
import type { StoredRecord } from "../../store/records";
import type { StoredClass, User } from "../../store/users";

/** A pupil with the records that the user may see. */
export interface PupilRecords {
  pupil: User;
  /** The pupil's classes in the current year. */
  classes: StoredClass[];
  /** Records about this pupil only, newest first. */
  ofPupil: <Kind extends RecordKindKey>(kind: Kind) => StoredRecord<Kind>[];
  /** Records for the pupil's whole class. */
  ofClass: <Kind extends RecordKindKey>(kind: Kind) => StoredRecord<Kind>[];
}

export function readPupil({ store, school, user }: Call, pupilId: string): PupilRecords {
  const visible = visibleTo(store, user);
  const pupil = visible.pupils.find(({ id }) => id === pupilId);
  if (!pupil) throw Refusal.forbidden();
  const classes = visible.classesThisYear.filter(({ id }) => visible.hasPupilOf(id, pupilId));
  const isOfClass = ({ classId }: StoredRecord) => classes.some(({ id }) => id === classId);
  const { list } = store.records;
  return {
    pupil,
    classes,
    ofPupil: (kind) =>
      list(school.id, kind, pupilId).filter((record) => mayRead(user, visible, record)),
    ofClass: (kind) =>
      list(school.id, kind).filter((record) => isOfClass(record) && mayRead(user, visible, record)),
  };
}
