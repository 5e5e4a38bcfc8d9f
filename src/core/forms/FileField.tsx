import { useId, useState } from "react";
import { Icon } from "../kit/Icon";
import { FieldError } from "./FieldError";
import { useForm } from "./FormContext";
import { useSaveCount } from "./useSaveCount";
import "./FileField.css";

interface FileFieldProps {
  label: string;
  name: string;
  /** The accepted types and file extensions. */
  accept: string;
  /** An error that the caller has found; otherwise, the field shows the form's own error. */
  problem?: string;
}

/** A file that is sent with its form. After a save, the field is empty again. */
export const FileField = (props: FileFieldProps) => <FileInput key={useSaveCount()} {...props} />;

function FileInput({ label, name, accept, problem }: FileFieldProps) {
  const id = useId();
  const [file, setFile] = useState<File>();
  const { marked } = useForm();
  const isInvalid = problem !== undefined || marked.has(name);
  return (
    <div className="field wide">
      <label htmlFor={id} id={`${id}-label`}>
        {label}
      </label>
      {/* The browser's own button would be in the browser's language. */}
      <label className="file-field">
        <input
          id={id}
          className="visually-hidden"
          type="file"
          name={name}
          accept={accept}
          aria-labelledby={`${id}-label`}
          aria-describedby={`${id}-file ${id}-error`}
          aria-invalid={isInvalid || undefined}
          onChange={(event) => setFile(event.target.files?.[0])}
        />
        <Icon name={file ? "FileText" : "Plus"} size={18} />
        <span id={`${id}-file`} translate={file ? "no" : undefined}>
          {file?.name ?? "Wybierz plik"}
        </span>
      </label>
      {isInvalid && (
        <FieldError id={`${id}-error`}>
          {problem ?? marked.get(name) ?? "Wybierz inny plik."}
        </FieldError>
      )}
    </div>
  );
}
