import { errorText } from "../../core/api/apiError";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";

interface Download {
  path: string;
  fileName: string;
  /** The message after a successful download. */
  done?: string;
  /** The message after an error without a text of its own. */
  failed: string;
}

/** Downloads a file and shows the result in a toast. */
export function useDownload({ path, fileName, done, failed }: Download) {
  const { toast } = useSchool();
  const { busy, run } = useAction();
  async function download() {
    try {
      await downloadApiFile(path, fileName);
      if (done) toast(done);
    } catch (failure) {
      toast(errorText(failure) || failed);
    }
  }
  return { busy, download: () => run(download) };
}
