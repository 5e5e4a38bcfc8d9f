import { useEffect, useRef, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { useLoad } from "../../core/loading/useLoad";
import type { LessonPlan } from "../lessonPlans/LessonPlan";
import { loadLessonPlans } from "../lessonPlans/loadLessonPlans";
import { lessonTopicKey, topicKeyFromSetId } from "../lessons/scenario/lessonTopicKey";
import type { ReadySet, ReadySetDetail } from "./readySet";

type PlanLibrary = Awaited<ReturnType<typeof loadLessonPlans>>;

interface LessonResponse {
  lesson?: LessonPlan;
}

/** The lesson plan for a set: from the client's own library, otherwise from the server. */
export function useSetPlan(set: ReadySetDetail | undefined) {
  const library = usePlanLibrary();
  const responses = useRef(new Map<string, Promise<LessonResponse>>());
  const key = set && lessonTopicKey(set);
  const localPlan = key ? library?.plans?.lessonPlanFor(key) : undefined;
  const needsServer = set?.hasLesson && !localPlan;

  const found = useLoad(needsServer && library ? key : undefined, {
    read: () => {
      const path = apiPath`/assessment/library/topics/${key ?? ""}/lesson`;
      // Request each topic only once, even after a failure: a plan is not essential.
      const response =
        responses.current.get(path) ??
        apiJson<LessonResponse>(path).catch((): LessonResponse => ({}));
      responses.current.set(path, response);
      return response;
    },
  });

  return {
    plan: localPlan ?? found.data?.lesson,
    loading: (needsServer && !library) || found.loading,
    /** Whether a set in the list has a lesson plan. */
    hasPlan: ({ id, hasLesson }: ReadySet) =>
      hasLesson || library?.plans?.lessonPlanFor(topicKeyFromSetId(id)) !== undefined,
  };
}

/** Loads at the same time as the sets. If it fails, plans come only from the server. */
function usePlanLibrary() {
  const [library, setLibrary] = useState<{ plans?: PlanLibrary }>();
  useEffect(() => {
    loadLessonPlans().then(
      (plans) => setLibrary({ plans }),
      () => setLibrary({}),
    );
  }, []);
  return library;
}
