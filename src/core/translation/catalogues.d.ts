/** Made by the build from the pairs in every `english.ts`. */
declare module "virtual:catalogues" {
  import type { Catalogue } from "./createTranslator";

  export const polishCatalogue: Catalogue;
  export const englishCatalogue: Catalogue;
}

/** The same for the documents of the template library, which few open. */
declare module "virtual:catalogues/templates" {
  export { englishCatalogue, polishCatalogue } from "virtual:catalogues";
}
