import type { Plugin } from "vite";

/**
 * Lets a module that could not be fetched be asked for again. Browsers remember for as long as the page
 * stands that an address has failed, so a later try needs another one.
 */
export function importAgain(): Plugin {
  return {
    name: "import-again",
    apply: "build",
    enforce: "post",
    generateBundle: {
      order: "post",
      handler(_options, bundle) {
        for (const file of Object.values(bundle)) {
          if (file.type === "chunk") file.code = file.code.replace(ownImport, withSecondTry);
        }
      },
    },
  };
}

const ownImport = /\bimport\(["'`](\.\/[^"'`]+\.js)["'`]\)/g;

/** All who need the module share the try, since two of them would be two modules. */
function withSecondTry(first: string, address: string): string {
  const tries = "(globalThis.__tries??={})";
  const key = JSON.stringify(address);
  const second = `import(${JSON.stringify(`${address}?`)}+Date.now())`;
  const forget = `e=>{delete ${tries}[${key}];throw e}`;
  return `${first}.catch(()=>${tries}[${key}]??=${second}.catch(${forget}))`;
}
