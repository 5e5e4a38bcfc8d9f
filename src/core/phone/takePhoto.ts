import { Camera, CameraResultType, CameraSource, type ImageOptions } from "@capacitor/camera";
import { errorText } from "../api/apiError";

/** Asks the phone's camera for one upright photo; answers nothing when the user changes their mind. */
export async function takePhoto(options: Partial<ImageOptions>): Promise<Blob | undefined> {
  try {
    const { dataUrl } = await Camera.getPhoto({
      source: CameraSource.Camera,
      correctOrientation: true,
      allowEditing: false,
      ...options,
      resultType: CameraResultType.DataUrl,
    });
    return dataUrl ? await (await fetch(dataUrl)).blob() : undefined;
  } catch (failure) {
    if (/cancel/i.test(errorText(failure))) return undefined;
    throw failure;
  }
}
