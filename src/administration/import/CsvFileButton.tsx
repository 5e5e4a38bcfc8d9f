import { useId, useRef } from "react";

interface CsvFileButtonProps {
  /** The last file that was read. */
  fileName: string;
  disabled: boolean;
  onFile: (file: File) => void;
}

export function CsvFileButton({ fileName, disabled, onFile }: CsvFileButtonProps) {
  const id = useId();
  const chooser = useRef<HTMLInputElement>(null);
  return (
    <div className="field csv-file">
      <label htmlFor={id}>Plik CSV</label>
      <button
        type="button"
        className="button"
        disabled={disabled}
        onClick={() => chooser.current?.click()}
      >
        Wybierz plik
      </button>
      <span translate="no">{fileName}</span>
      <input
        ref={chooser}
        id={id}
        type="file"
        accept=".csv,text/csv"
        hidden
        onChange={({ currentTarget }) => {
          const [file] = currentTarget.files ?? [];
          // Otherwise choosing the same file again after a correction triggers no change event.
          currentTarget.value = "";
          if (file) onFile(file);
        }}
      />
    </div>
  );
}
