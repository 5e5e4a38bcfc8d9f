import type { ReactNode } from "react";
import { errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";

interface RecordPdfButtonProps {
  recordId: string;
  fileName: string;
  /** Whether the file includes the answer key. */
  withKey?: boolean;
  onError: (error: string) => void;
  children: ReactNode;
}

/** Downloads a record as a PDF file. */
export function RecordPdfButton(props: RecordPdfButtonProps) {
  const { recordId, fileName, withKey, onError, children } = props;

  async function download() {
    onError("");
    try {
      const path = apiPath`/export/record/${recordId}.pdf`;
      await downloadApiFile(withKey ? `${path}?key=1` : path, fileName);
    } catch (error) {
      onError(errorText(error));
    }
  }

  return (
    <button type="button" className="button" onClick={download}>
      {children}
    </button>
  );
}
