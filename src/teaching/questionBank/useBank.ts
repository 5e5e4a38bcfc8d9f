import { apiJson } from "../../core/api/client";
import { useLoad } from "../../core/loading/useLoad";
import type { MaterialRecord } from "../MaterialRecord";
import type { BankResponse } from "./bankTypes";

interface Bank extends BankResponse {
  materials: MaterialRecord[];
}

/** Loads the questions together with the materials from which the user can import more. */
export const useBank = () =>
  useLoad<Bank>("/assessment/bank", {
    async read(signal) {
      const [bank, materials] = await Promise.all([
        apiJson<BankResponse>("/assessment/bank", { signal }),
        apiJson<{ items: MaterialRecord[] }>("/records/materials", { signal }),
      ]);
      return { ...bank, materials: materials.items };
    },
    onFailure: "keep",
    on: ["vs:school"],
  });
