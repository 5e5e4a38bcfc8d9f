import { useEffect, useState } from "react";
import type { PublicCommerce, PublicCompany } from "../business/seller";
import { apiJson } from "../core/api/client";

type Company = PublicCompany | null;

/** In milliseconds; how long a page waits for the seller's data before it renders without them. */
const LOAD_TIMEOUT = 3000;

/** One request for all components that show the seller, however many pages the visitor opens. */
let request: Promise<Company> | undefined;
let loaded: Company | undefined;

function loadCompany(): Promise<Company> {
  request ??= apiJson<PublicCommerce>("/public/commerce").then(
    ({ company }) => {
      loaded = company?.name ? company : null;
      return loaded;
    },
    () => {
      request = undefined;
      return null;
    },
  );
  return request;
}

/**
 * The seller's public data: undefined while they load; `null` if there are none, after a failure or
 * after the timeout.
 */
export function useCompanyData(): Company | undefined {
  const [company, setCompany] = useState(loaded);
  useEffect(() => {
    let isMounted = true;
    const timeout = setTimeout(setCompany, LOAD_TIMEOUT, null);
    void loadCompany().then((response) => {
      clearTimeout(timeout);
      if (isMounted) setCompany(response);
    });
    return () => {
      isMounted = false;
      clearTimeout(timeout);
    };
  }, []);
  return company;
}
