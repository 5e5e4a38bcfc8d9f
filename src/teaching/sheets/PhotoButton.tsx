import { useRef } from "react";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { sheetPhotoTypes } from "./prepareSheetPhoto";

interface PhotoButtonProps {
  label: string;
  icon: IconName;
  className: string;
  /** Lets the user choose several photos. Without it, a phone opens its camera for a single one. */
  many?: boolean;
  disabled: boolean;
  onPhotos: (photos: File[]) => void;
}

/** A button that opens the browser's photo picker. */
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
          // Without this, choosing the same photo again would fire no change event.
          currentTarget.value = "";
          if (photos.length) onPhotos(photos);
        }}
      />
    </>
  );
}
