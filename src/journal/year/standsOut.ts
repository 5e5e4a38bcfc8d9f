/** Whether open rows are worth a colour: where nearly all are open, it would tell none from another. */
export const standsOut = (open: number, all: number) => open * 2 <= all;
