import { beforeEach, expect, it, vi } from "vitest";

const phone = vi.hoisted(() => ({ writeFile: vi.fn(), share: vi.fn() }));
vi.mock("@capacitor/filesystem", () => ({ Filesystem: phone, Directory: { Cache: "CACHE" } }));
vi.mock("@capacitor/share", () => ({ Share: phone }));

const file = new Blob(["Zażółć"], { type: "text/csv" });

beforeEach(() => {
  vi.resetModules();
  vi.stubGlobal("Capacitor", { isNativePlatform: () => true });
  vi.stubGlobal(
    "FileReader",
    class {
      result = "";
      onload = () => {};
      async readAsDataURL(data: Blob) {
        const bytes = Buffer.from(await data.arrayBuffer());
        this.result = `data:${data.type};base64,${bytes.toString("base64")}`;
        this.onload();
      }
    },
  );
  return () => vi.unstubAllGlobals();
});

it("opens the phone's share sheet with the file", async () => {
  const { saveOrShareFile } = await import("./saveOrShareFile");
  phone.writeFile.mockResolvedValue({ uri: "file:///cache/lista.csv" });
  expect(await saveOrShareFile(file, "lista.csv")).toBe(true);

  const [written] = phone.writeFile.mock.lastCall ?? [];
  expect(written).toMatchObject({ path: "lista.csv", directory: "CACHE", recursive: true });
  expect(Buffer.from(written.data, "base64").toString()).toBe("Zażółć");
  expect(phone.share).toHaveBeenCalledWith({
    title: "VovazEzozer",
    url: "file:///cache/lista.csv",
    dialogTitle: "Zapisz lub udostępnij dokument",
  });
});

it("fails when the phone cannot share the file, and returns false when the user closes the sheet", async () => {
  const { saveOrShareFile } = await import("./saveOrShareFile");
  phone.share.mockRejectedValueOnce(new Error("Share canceled"));
  expect(await saveOrShareFile(file, "lista.csv")).toBe(false);
  phone.share.mockRejectedValueOnce(new Error("Brak aplikacji"));
  await expect(saveOrShareFile(file, "lista.csv")).rejects.toThrow("Brak aplikacji");
  phone.writeFile.mockRejectedValue(new Error("Brak miejsca"));
  await expect(saveOrShareFile(file, "lista.csv")).rejects.toThrow("Brak miejsca");
});
