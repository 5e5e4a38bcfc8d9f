import { apiJson } from "../../core/api/client";
import { useLoad } from "../../core/loading/useLoad";
import type { BankAnswer, MaterialRecord } from "./bankTypes";

interface Bank extends BankAnswer {
  materials: MaterialRecord[];
}

/** The questions and the materials that more can be taken from: both from one moment. */
export const useBank = () =>
  useLoad<Bank>("/assessment/bank", {
    async read(signal) {
      const [bank, materials] = await Promise.all([
        apiJson<BankAnswer>("/assessment/bank", { signal }),
        apiJson<{ items: MaterialRecord[] }>("/records/materials", { signal }),
      ]);
      return { ...bank, materials: materials.items };
    },
    onFailure: "keep",
    on: ["vs:school"],
  });
