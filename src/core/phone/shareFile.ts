import { Directory, Filesystem } from "@capacitor/filesystem";
import { Share } from "@capacitor/share";
import { errorText } from "../api/apiError";
import { uiText } from "../translation/translateText";

/**
 * Writes the file into the app's cache and opens the system's share sheet on it.
 * Returns false if the user closed the sheet without sharing.
 */
export async function shareFile(data: Blob, fileName: string): Promise<boolean> {
  const { uri } = await Filesystem.writeFile({
    path: fileName,
    data: await base64(data),
    directory: Directory.Cache,
    recursive: true,
  });
  try {
    await Share.share({
      title: "VovazEzozer",
      url: uri,
      dialogTitle: uiText("Zapisz lub udostępnij dokument"),
    });
    return true;
  } catch (failure) {
    if (/cancel/i.test(errorText(failure))) return false;
    throw failure;
  }
}

/** Removes a shared file from the app's cache. */
export async function removeSharedFile(fileName: string): Promise<void> {
  // The phone rejects this if the file was never shared or is already removed.
  await Filesystem.deleteFile({ path: fileName, directory: Directory.Cache }).catch(() => {});
}

function base64(data: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split(",", 2)[1] ?? "");
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(data);
  });
}
