/** Whether to highlight open rows. If most rows are open, a colour would not help to find them. */
export const isMinority = (open: number, all: number) => open * 2 <= all;
