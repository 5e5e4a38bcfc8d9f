type Click = Pick<MouseEvent, "clientX" | "clientY">;

/** Whether the click was in this area of the window. */
export const isWithin = ({ clientX, clientY }: Click, area: DOMRect): boolean =>
  clientX >= area.left && clientX <= area.right && clientY >= area.top && clientY <= area.bottom;
