import { useEffect, useState } from "react";
import type { PublicCommerce, PublicCompany } from "../business/seller";
import { apiJson } from "../core/api/client";

type Company = PublicCompany | null;

/** In milliseconds; how long a page waits for the seller's data before it renders without them. */
const PATIENCE = 3000;

/** One request for all components that show the seller, however many pages the visitor opens. */
let asked: Promise<Company> | undefined;
let known: Company | undefined;

function askCompany(): Promise<Company> {
  asked ??= apiJson<PublicCommerce>("/public/commerce").then(
    ({ company }) => {
      known = company?.name ? company : null;
      return known;
    },
    () => {
      asked = undefined;
      return null;
    },
  );
  return asked;
}

/**
 * The seller's public data: `null` after a failure or if there are none, undefined while they load.
 */
export function useCompanyData(): Company | undefined {
  const [company, setCompany] = useState(known);
  useEffect(() => {
    let isShown = true;
    const patience = setTimeout(setCompany, PATIENCE, null);
    void askCompany().then((answer) => {
      clearTimeout(patience);
      if (isShown) setCompany(answer);
    });
    return () => {
      isShown = false;
      clearTimeout(patience);
    };
  }, []);
  return company;
}
