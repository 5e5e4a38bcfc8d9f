/*
 * Describes gestures as directions of arm parts and small angles of spine and head, and converts
 * them to bone rotations at a given moment. `rotationsAt` gives a motion's `pose` a sine function,
 * fills in the parts that the pose omits, and passes each arm to `armRotations`. Both arms are
 * computed as left arms, and the right one is mirrored afterwards. Directions may have any length
 * other than zero, since they are normalized during the conversion.
 */
import { Euler, Matrix4, Quaternion, Vector3 } from "three";
import { ARM_ANGLE } from "./skeleton";

type Direction = [x: number, y: number, z: number];

/** In radians. */
type Angles = [nod: number, turn: number, lean: number];

/**
 * The directions of an arm's parts. `x` leads away from the body, `y` upwards and `z` towards the
 * viewer.
 */
interface ArmPose {
  upper: Direction;
  fore: Direction;
  palm: Direction;
}

interface Pose {
  spine?: Angles;
  head?: Angles;
  left?: ArmPose;
  right?: ArmPose;
}

interface Motion {
  name: string;
  seconds: number;
  /**
   * `wave` swings between -1 and 1. Use a whole number of `cycles`, so that the motion repeats
   * smoothly. A `delay` of 1 is a whole cycle.
   */
  pose: (wave: (cycles: number, delay?: number) => number) => Pose;
}

/**
 * The pose of an arm that a motion doesn't mention: almost straight down, with the palm towards
 * the body.
 */
const hanging: ArmPose = { upper: [0.26, -0.96, 0], fore: [0.12, -0.95, 0.28], palm: [-1, 0, 0.1] };

export const motions: readonly Motion[] = [
  {
    name: "Idle",
    seconds: 6,
    pose: (wave) => ({
      spine: [0.012 * wave(2), 0, 0.012 * wave(1)],
      head: [0.02 * wave(2, 0.1), 0.05 * wave(1, 0.2), 0.03 * wave(1)],
    }),
  },
  {
    name: "Greet",
    seconds: 3,
    pose: (wave) => ({
      spine: [0, 0, 0.03],
      head: [0.03 * wave(1), 0.05, -0.1 + 0.03 * wave(1)],
      left: {
        upper: [0.85, -0.25, 0.3],
        fore: [0.28 + 0.3 * wave(4), 0.95, 0.15],
        palm: [0, 0, 1],
      },
    }),
  },
  {
    name: "Explain",
    seconds: 4,
    // Because `x` leads outwards on both arms, the opposite signs of `wave(1)` make both forearms
    // sway to the same side of the figure. The delay of 0.25 keeps them from rising together: at
    // moment 0 the left `y` is 0.62 and the right one 0.42.
    pose: (wave) => ({
      spine: [0.02, 0.05 * wave(1), 0],
      head: [0.04 * wave(2), 0.08 * wave(1), 0.04],
      left: {
        upper: [0.5, -0.8, 0.35],
        fore: [0.42 + 0.12 * wave(1), 0.62 + 0.2 * wave(2), 0.6],
        palm: [-0.35, 0.5, 0.75],
      },
      right: {
        upper: [0.5, -0.8, 0.35],
        fore: [0.42 - 0.12 * wave(1), 0.62 + 0.2 * wave(2, 0.25), 0.6],
        palm: [-0.35, 0.5, 0.75],
      },
    }),
  },
  {
    name: "Listen",
    seconds: 5,
    // The elbow is raised above the shoulder and the forearm tilts back inwards, which brings the
    // hand up beside the head.
    pose: (wave) => ({
      spine: [0.05, 0, -0.04],
      head: [0.05 + 0.03 * wave(2), -0.12, -0.13 + 0.015 * wave(1)],
      left: { upper: [0.85, 0.38, 0.32], fore: [-0.16, 0.95, -0.1], palm: [-0.6, 0, 0.8] },
    }),
  },
  {
    name: "Encourage",
    seconds: 2.4,
    pose: (wave) => {
      // One pose can serve both arms, since the right arm is mirrored later.
      const cheer: ArmPose = {
        upper: [0.85, 0.05 + 0.16 * wave(2), 0.3],
        fore: [0.25, 0.95, 0.15],
        palm: [-0.2, 0, 1],
      };
      return {
        spine: [0.03 * wave(2), 0, 0],
        head: [0.05 * wave(2), 0, 0.06 * wave(1)],
        left: cheer,
        right: cheer,
      };
    },
  },
  {
    name: "TalkNatural",
    seconds: 6,
    pose: (wave) => ({
      spine: [0.015 * wave(3), 0.03 * wave(1), 0],
      head: [0.04 * wave(4) + 0.02 * wave(7), 0.07 * wave(2), 0.04 * wave(1)],
      left: {
        upper: [0.42, -0.87, 0.25],
        fore: [0.4 + 0.1 * wave(2), 0.45 + 0.22 * wave(3), 0.7],
        palm: [-0.5, 0.5, 0.6],
      },
    }),
  },
];

/** The rotation of each bone at a moment of the motion, from 0 to 1. */
export function rotationsAt({ pose }: Motion, moment: number): Map<string, Quaternion> {
  const wave = (cycles: number, delay = 0) => Math.sin(2 * Math.PI * (moment * cycles - delay));
  // With these defaults each motion yields rotations for the same eight bones, at every moment.
  // `writeMotion` depends on this, because it takes the bone names from the first keyframe only.
  const { spine = [0, 0, 0], head = [0, 0, 0], left = hanging, right = hanging } = pose(wave);
  return new Map([
    ["Spine", new Quaternion().setFromEuler(new Euler(...spine))],
    ["Head", new Quaternion().setFromEuler(new Euler(...head))],
    ...armRotations(left).map(([name, rotation]) => [`Left${name}`, rotation] as const),
    ...armRotations(right).map(([name, rotation]) => [`Right${name}`, mirrored(rotation)] as const),
  ]);
}

/**
 * Reflects a rotation across the plane between left and right: turning around `x` stays the same,
 * while turning around `y` and `z` is reversed.
 */
const mirrored = ({ x, y, z, w }: Quaternion) => new Quaternion(x, -y, -z, w);

/**
 * Must match the direction in which the skeleton lays out the arms, as the rotations below start
 * from it.
 */
const armAtRest = new Vector3(Math.sin(ARM_ANGLE), -Math.cos(ARM_ANGLE), 0);
const palmAtRest = new Vector3(-Math.cos(ARM_ANGLE), -Math.sin(ARM_ANGLE), 0);

function armRotations(pose: ArmPose): [name: string, rotation: Quaternion][] {
  const along = new Vector3(...pose.fore).normalize();
  const upper = new Quaternion().setFromUnitVectors(
    armAtRest,
    new Vector3(...pose.upper).normalize(),
  );
  const fore = new Quaternion().setFromUnitVectors(armAtRest, along);
  const restBasis = handBasis(armAtRest, palmAtRest);
  // Undoes the rest orientation, then applies the wanted one. The transpose can stand in for the
  // inverse because the axes are perpendicular unit vectors. The fingers continue the forearm's
  // line, so the hand only twists at the wrist.
  const hand = new Quaternion().setFromRotationMatrix(
    handBasis(along, new Vector3(...pose.palm)).multiply(restBasis.transpose()),
  );
  // Each rotation is relative to the parent bone.
  return [
    ["Arm", upper],
    ["ForeArm", upper.clone().invert().multiply(fore)],
    ["Hand", fore.clone().invert().multiply(hand)],
  ];
}

/**
 * Builds axes from the fingers, the palm and the thumb. `palm` needn't be perpendicular to
 * `fingers`, since the second cross product keeps only its perpendicular part, but it mustn't be
 * parallel to them, or the thumb axis becomes zero. `fingers` must have length 1. The axes are
 * left-handed, so a single basis is no rotation; the product of two is.
 */
function handBasis(fingers: Vector3, palm: Vector3): Matrix4 {
  const thumb = new Vector3().crossVectors(palm, fingers).normalize();
  return new Matrix4().makeBasis(fingers, new Vector3().crossVectors(fingers, thumb), thumb);
}
