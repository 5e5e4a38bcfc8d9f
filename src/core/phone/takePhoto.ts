import { Camera, CameraResultType, CameraSource, type ImageOptions } from "@capacitor/camera";
import { errorText } from "../api/apiError";

type PhotoOptions = Partial<Omit<ImageOptions, "source" | "resultType">> & {
  /** One of those taken earlier. */
  fromGallery?: boolean;
};

/** Asks the phone for one upright photo; answers nothing when the user changes their mind. */
export async function takePhoto({
  fromGallery,
  ...options
}: PhotoOptions): Promise<Blob | undefined> {
  try {
    const { dataUrl } = await Camera.getPhoto({
      source: fromGallery ? CameraSource.Photos : CameraSource.Camera,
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
