import { drawPhoto } from "../../core/photos/drawPhoto";

export const sheetPhotoTypes = ["image/jpeg", "image/png", "image/webp"];
const sheetPhotoMaxBytes = 12_582_912;

/** Enough to recognise a circle even if the sheet fills only half of the photo. */
const MAX_SIDE = 2600;

/** Returns the photo unchanged if the server accepts it, otherwise a smaller JPEG. */
export async function prepareSheetPhoto(photo: Blob): Promise<Blob> {
  if (sheetPhotoTypes.includes(photo.type) && photo.size <= sheetPhotoMaxBytes) return photo;
  const canvas = await drawPhoto(photo, MAX_SIDE);
  const jpeg = await new Promise<Blob | null>((done) => canvas.toBlob(done, "image/jpeg", 0.9));
  if (!jpeg || jpeg.size > sheetPhotoMaxBytes) {
    throw new Error("Zdjęcie jest zbyt duże. Zrób zdjęcie w mniejszej rozdzielczości.");
  }
  return jpeg;
}
