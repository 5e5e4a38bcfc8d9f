import { readdirSync } from "node:fs";

/** Lists all files in these folders whose path matches `fits`, in a fixed order. */
export function sourceFiles(folders: readonly string[], fits: RegExp): string[] {
  return folders.flatMap((folder) =>
    readdirSync(folder, { encoding: "utf8", recursive: true })
      .map((file) => `${folder}/${file.replaceAll("\\", "/")}`)
      .filter((file) => fits.test(file))
      .sort(),
  );
}
