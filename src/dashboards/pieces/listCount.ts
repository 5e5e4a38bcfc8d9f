interface List {
  items: readonly unknown[];
  loading: boolean;
  error: string;
}

/**
 * The number of entries. While the list loads or after an error it is "—", since "0" would be
 * wrong.
 */
export const listCount = ({ items, loading, error }: List): number | "—" =>
  loading || error ? "—" : items.length;
