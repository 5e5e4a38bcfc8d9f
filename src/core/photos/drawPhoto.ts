/**
 * Renders a photo upright, with its longer side at most `longestSide` pixels. Use it before sending
 * or analysing a photo, since phones take very large ones.
 */
export async function drawPhoto(photo: Blob, longestSide: number): Promise<HTMLCanvasElement> {
  const image = new Image();
  image.src = URL.createObjectURL(photo);
  try {
    await image.decode();
    const { naturalWidth, naturalHeight } = image;
    const scale = Math.min(1, longestSide / Math.max(naturalWidth, naturalHeight));
    const canvas = document.createElement("canvas");
    canvas.width = Math.round(naturalWidth * scale);
    canvas.height = Math.round(naturalHeight * scale);
    canvas
      .getContext("2d", { willReadFrequently: true })
      ?.drawImage(image, 0, 0, canvas.width, canvas.height);
    return canvas;
  } catch {
    throw new Error("Nie można odczytać tego pliku. Wybierz zdjęcie JPG, PNG lub WebP.");
  } finally {
    URL.revokeObjectURL(image.src);
  }
}
