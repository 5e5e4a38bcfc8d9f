import { Vector3 } from "three";

interface Joint {
  name: string;
  parent?: string;
  /** The bone's pivot in the coordinates of the whole figure. */
  at: Vector3;
}

const joint = (
  name: string,
  parent: string | undefined,
  ...at: [number, number, number]
): Joint => ({
  name,
  parent,
  at: new Vector3(...at),
});

/** The angle between body and arms at rest, in radians. */
export const ARM_ANGLE = 0.24;
export const armLengths = { upper: 0.155, fore: 0.145 };

const shoulder = new Vector3(0.168, 0.868, 0);
const alongArm = (length: number) =>
  new Vector3(Math.sin(ARM_ANGLE), -Math.cos(ARM_ANGLE), 0).multiplyScalar(length).add(shoulder);

function arm(name: "Left" | "Right"): Joint[] {
  const place = ({ x, y, z }: Vector3): [number, number, number] => [
    name === "Left" ? x : -x,
    y,
    z,
  ];
  return [
    joint(`${name}Arm`, "Spine", ...place(shoulder)),
    joint(`${name}ForeArm`, `${name}Arm`, ...place(alongArm(armLengths.upper))),
    joint(`${name}Hand`, `${name}ForeArm`, ...place(alongArm(armLengths.upper + armLengths.fore))),
  ];
}

/** The bones. Left is the figure's own left, which the viewer sees on the right. */
export const skeleton: readonly Joint[] = [
  joint("Hips", undefined, 0, 0.5, 0),
  joint("Spine", "Hips", 0, 0.58, 0),
  joint("Head", "Spine", 0, 1.015, -0.01),
  ...arm("Left"),
  ...arm("Right"),
  joint("LeftLeg", undefined, 0.077, 0.48, 0),
  joint("RightLeg", undefined, -0.077, 0.48, 0),
];

export const jointNumber = (name: string) => skeleton.findIndex((one) => one.name === name);
