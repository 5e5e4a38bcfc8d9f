/** Made by the build from the pairs in every `english.ts`. */
declare module "virtual:catalogues" {
  import type { Catalogue } from "./createTranslator";

  export const polishCatalogue: Catalogue;
  export const englishCatalogue: Catalogue;
}
