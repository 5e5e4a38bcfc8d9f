/**
 * Builds a request path: apiPath`/records/${kind}/${id}`. Each value becomes one encoded segment,
 * so an id can never point to another address.
 */
export function apiPath(parts: TemplateStringsArray, ...values: (string | number)[]): string {
  return parts.reduce((path, part, index) => path + segment(values[index - 1]) + part);
}

function segment(value: string | number | undefined): string {
  const text = String(value ?? "").toWellFormed();
  // Browsers resolve "." and "..", even encoded, before they send the request.
  return text === "." || text === ".." ? "_" : encodeURIComponent(text);
}
