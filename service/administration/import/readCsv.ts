interface CsvRow {
  /** The number of the line on which the row begins, starting at 1. */
  line: number;
  cells: string[];
}

/**
 * Parses CSV as spreadsheets write it: a quoted cell can contain separators, line breaks and
 * doubled quotes. Empty rows are left out.
 */
export function readCsv(text: string, delimiter: string): CsvRow[] {
  const rows: CsvRow[] = [];
  let line = 1;
  let position = 0;
  while (position < text.length) {
    const start = line;
    const cells: string[] = [];
    do {
      // Skip the separator before each cell except the first.
      if (cells.length) position += 1;
      cells.push(readCell());
    } while (text[position] === delimiter);
    position += text.startsWith("\r\n", position) ? 2 : 1;
    line += 1;
    if (cells.some((cell) => cell !== "")) rows.push({ line: start, cells });
  }
  return rows;

  function readCell(): string {
    // A quote without a closing one is plain text. Otherwise, the cell would contain all the lines
    // after it.
    const isQuoted = text[position] === '"' && endOfQuoted() >= 0;
    return isQuoted ? readQuoted() + readPlain() : readPlain();
  }

  function endOfQuoted(): number {
    let end = text.indexOf('"', position + 1);
    while (end >= 0 && text[end + 1] === '"') end = text.indexOf('"', end + 2);
    return end;
  }

  function readPlain(): string {
    const start = position;
    while (position < text.length && ![delimiter, "\n", "\r"].includes(text[position] ?? ""))
      position += 1;
    return text.slice(start, position).trim();
  }

  function readQuoted(): string {
    const end = endOfQuoted();
    const cell = text.slice(position + 1, end);
    position = end + 1;
    line += cell.match(/\r\n|\r|\n/g)?.length ?? 0;
    return cell.replaceAll('""', '"').trim();
  }
}
