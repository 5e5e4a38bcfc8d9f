import { useEffect, useState } from "react";
import type { ProviderCompanyData, PublicCommerce } from "../administration/commerce/seller";
import { apiJson } from "../core/api/client";

type Company = ProviderCompanyData | undefined;

/** One question for all that show the seller, however many pages its reader opens. */
let asked: Promise<Company> | undefined;

function askCompany(): Promise<Company> {
  asked ??= apiJson<PublicCommerce>("/public/commerce").then(
    ({ company }) => (company?.name ? company : undefined),
    () => {
      asked = undefined;
      return undefined;
    },
  );
  return asked;
}

/** The seller's public data; nothing while they load, after a failure, or when none are known. */
export function useCompanyData(): Company {
  const [company, setCompany] = useState<Company>();
  useEffect(() => {
    let isShown = true;
    void askCompany().then((answer) => isShown && setCompany(answer));
    return () => {
      isShown = false;
    };
  }, []);
  return company;
}
