import { Camera, CameraResultType, CameraSource, type ImageOptions } from "@capacitor/camera";
import { errorText } from "../api/apiError";

type PhotoOptions = Partial<Omit<ImageOptions, "source" | "resultType">> & {
  /** One of those taken earlier. */
  fromGallery?: boolean;
  /** Lets the user choose between the two, in these words. */
  choice?: Pick<ImageOptions, "promptLabelHeader" | "promptLabelPhoto" | "promptLabelPicture">;
};

/** Asks the phone for one upright photo; answers nothing when the user changes their mind. */
export async function takePhoto({
  fromGallery,
  choice,
  ...options
}: PhotoOptions): Promise<Blob | undefined> {
  const source = fromGallery ? CameraSource.Photos : CameraSource.Camera;
  try {
    const { dataUrl } = await Camera.getPhoto({
      source: choice ? CameraSource.Prompt : source,
      ...choice,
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
