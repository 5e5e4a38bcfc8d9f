type Point = readonly [x: number, y: number];

interface QuestMapLayout {
  width: number;
  height: number;
  /** The positions of the lands, in the order of the trail. */
  anchors: readonly Point[];
  /** The centre of a land's label. */
  labelAt: (anchor: Point, index: number) => Point;
  /** On a phone the picture shrinks, but its labels must stay readable. */
  labelScale: number;
}

export const wideQuestMapLayout: QuestMapLayout = {
  width: 1200,
  height: 640,
  anchors: [
    [170, 220],
    [410, 455],
    [640, 215],
    [870, 455],
    [1060, 220],
  ],
  labelAt: ([x, y]) => [x, y + 122],
  labelScale: 1,
};

export const tallQuestMapLayout: QuestMapLayout = {
  width: 600,
  height: 1160,
  anchors: [
    [180, 215],
    [420, 425],
    [180, 635],
    [420, 845],
    [180, 1055],
  ],
  labelAt: ([, y], index) => [index % 2 ? 150 : 445, y - 42],
  labelScale: 1.22,
};

/** Only larger text makes a phone this narrow. The labels then cover a part of the lands. */
export const largeTextQuestMapLayout: QuestMapLayout = {
  ...tallQuestMapLayout,
  labelAt: ([, y], index) => [index % 2 ? 160 : 440, y - 30],
  labelScale: 1.64,
};

/**
 * The path of the trail. It leaves each land horizontally in the wide picture and vertically in the
 * tall one.
 */
export function questTrailPath(anchors: readonly Point[], tall: boolean): string {
  const [[startX, startY] = [0, 0], ...others] = anchors;
  let [fromX, fromY] = [startX, startY];
  const curves = others.map(([x, y]) => {
    const [middleX, middleY] = [(fromX + x) / 2, (fromY + y) / 2];
    const controlPoints = tall ? [fromX, middleY, x, middleY] : [middleX, fromY, middleX, y];
    [fromX, fromY] = [x, y];
    return ` C${controlPoints.join(" ")} ${x} ${y}`;
  });
  return `M${startX} ${startY}${curves.join("")}`;
}
