import { useRef } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { sheetPhotoTypes } from "./prepareSheetPhoto";

interface PhotoButtonProps {
  label: string;
  icon: IconName;
  className: string;
  /** Several at once, which no camera takes; a single photo may come straight from it. */
  many?: boolean;
  disabled: boolean;
  onPhotos: (photos: File[]) => void;
}

/** A button that opens the browser's choice of photos. */
export function PhotoButton(props: PhotoButtonProps) {
  const { label, icon, className, many, disabled, onPhotos } = props;
  const chooser = useRef<HTMLInputElement>(null);
  return (
    <>
      <button
        type="button"
        className={className}
        disabled={disabled}
        onClick={() => chooser.current?.click()}
      >
        <Icon name={icon} size={many ? 18 : 21} />
        {label}
      </button>
      <input
        ref={chooser}
        type="file"
        accept={sheetPhotoTypes.join(",")}
        capture={many ? undefined : "environment"}
        multiple={many}
        hidden
        aria-label={label}
        onChange={({ currentTarget }) => {
          const photos = [...(currentTarget.files ?? [])];
          // Else the same photo, chosen again, would be no change.
          currentTarget.value = "";
          if (photos.length) onPhotos(photos);
        }}
      />
    </>
  );
}
