import { ApiError, UNREADABLE } from "../api/apiError";
import { apiBlob } from "../api/client";
import { isNativeApp } from "../phone/platform";

/**
 * Gives the user a file: as a download in the browser, with the share sheet on the phone. Returns
 * false if the user closed the share sheet, so the file was not saved anywhere.
 */
export async function saveOrShareFile(data: Blob, fileName: string): Promise<boolean> {
  if (isNativeApp) {
    const { shareFile } = await import("../phone/shareFile");
    return shareFile(data, fileName);
  }
  const address = URL.createObjectURL(data);
  const link = document.createElement("a");
  link.href = address;
  link.download = fileName;
  link.click();
  // An iPhone reads the address only after the user has agreed to the download.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return true;
}

/**
 * Removes the phone app's copy of a shared file. Don't call this right after sharing, since the app
 * that got the file may still be reading it.
 */
export async function forgetSharedFile(fileName: string): Promise<void> {
  if (!isNativeApp) return;
  const { removeSharedFile } = await import("../phone/shareFile");
  await removeSharedFile(fileName);
}

export async function downloadApiFile(path: string, fileName: string): Promise<void> {
  const file = await apiBlob(path);
  // A hotel network may return its sign-in page here, which must not be saved as the user's report.
  if (!file.size || file.type.startsWith("text/html")) throw new ApiError(UNREADABLE);
  await saveOrShareFile(file, fileName);
}
