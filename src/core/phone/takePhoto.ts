import { Camera, CameraResultType, CameraSource, type ImageOptions } from "@capacitor/camera";
import { errorText } from "../api/apiError";

type PhotoOptions = Partial<Omit<ImageOptions, "source" | "resultType">> & {
  /** Opens the gallery instead of the camera. */
  fromGallery?: boolean;
  /** Lets the user choose between camera and gallery, with these labels. */
  choice?: Pick<ImageOptions, "promptLabelHeader" | "promptLabelPhoto" | "promptLabelPicture">;
};

/** Takes a photo or lets the user pick one. Returns undefined if the user cancels. */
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
