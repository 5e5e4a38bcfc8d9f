/** The modules that keep and send a form's input, as a freshly loaded page has them. */
export const loadFormModules = async () => ({
  ...(await import("../api/apiError")),
  ...(await import("../api/sentWrites")),
  ...(await import("../api/tabUser")),
  ...(await import("../api/unsentWork")),
  ...(await import("../loading/WriteRunner")),
  ...(await import("../forms/FormInput")),
  ...(await import("../forms/keptInput")),
});
