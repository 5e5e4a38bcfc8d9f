import { errorText } from "../../core/api/apiError";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";

interface Download {
  path: string;
  fileName: string;
  /** Told when the file is there. */
  done?: string;
  /** Told when it is not, and nobody says why. */
  failed: string;
}

/** Hands over a file of the school, and tells in passing how that went. */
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
