/*
 * Turns a look into the bytes of one GLB file that holds a skinned body mesh, a face mesh and
 * keyframed motions. Its parts refer to each other by index, so the order of `skeleton` serves as
 * both joint number and node number, and the arrays given to `finish` have to keep that order. One
 * `GlbWriter` collects the binary data, and it is filled while the argument of `finish` is being
 * evaluated.
 */
import { Vector3 } from "three";
import { addBody } from "./addBody";
import { addHead } from "./addHead";
import { Face } from "./Face";
import { GlbWriter } from "./GlbWriter";
import { headCenter } from "./headShape";
import type { Look } from "./looks";
import { MeshBuilder } from "./MeshBuilder";
import { motions, rotationsAt } from "./motions";
import { jointNumber, skeleton } from "./skeleton";

const KEYFRAMES_PER_SECOND = 12;

/**
 * Builds the 3D figure of a companion, which is a character that speaks for the assistant. The GLB
 * file has animated bones, and morphs for speech and expressions.
 */
export function buildFigure(look: Look): Uint8Array<ArrayBuffer> {
  const glb = new GlbWriter();
  const body = new MeshBuilder();
  addBody(body, look);
  addHead(body, jointNumber("Head"), look);

  // The bones take nodes 0 to 10, so with 11 joints the face is node 11 and the body node 12. The
  // `nodes` array below must list them in this order.
  const faceNode = skeleton.length;
  const bodyNode = faceNode + 1;
  const bones = skeleton.map(({ name, parent, at }, number) => {
    const parentJoint = skeleton.find((one) => one.name === parent);
    const children = skeleton.flatMap((one, index) => (one.parent === name ? [index] : []));
    // As a child of the head bone, the face follows the head's rotation without being skinned.
    if (number === jointNumber("Head")) children.push(faceNode);
    return {
      name,
      translation: at
        .clone()
        .sub(parentJoint?.at ?? new Vector3())
        .toArray(),
      ...(children.length && { children }),
    };
  });
  const head = skeleton[jointNumber("Head")]?.at ?? new Vector3();
  const roots = skeleton.flatMap(({ parent }, index) => (parent ? [] : [index]));
  // Bones have no rotation at rest, so undoing a bone's rest pose is just a shift by its negated
  // pivot. Matrices are stored by column, which puts the shift last.
  const inverseBindMatrices = skeleton.flatMap(({ at: { x, y, z } }) => [
    ...[1, 0, 0, 0],
    ...[0, 1, 0, 0],
    ...[0, 0, 1, 0],
    ...[-x, -y, -z, 1],
  ]);

  return glb.finish({
    scene: 0,
    scenes: [{ nodes: [...roots, bodyNode] }],
    nodes: [
      ...bones,
      { name: "Face", mesh: 1, translation: headCenter.clone().sub(head).toArray() },
      { name: "Body", mesh: 0, skin: 0 },
    ],
    skins: [
      {
        joints: skeleton.map((_, index) => index),
        inverseBindMatrices: glb.add(new Float32Array(inverseBindMatrices), "MAT4"),
      },
    ],
    meshes: [{ primitives: [{ ...body.write(glb), material: 0 }] }, new Face(look).write(glb)],
    materials: [
      { name: "Soft", pbrMetallicRoughness: { metallicFactor: 0, roughnessFactor: 0.72 } },
      { name: "Face", pbrMetallicRoughness: { metallicFactor: 0, roughnessFactor: 0.45 } },
    ],
    animations: motions.map((motion) => writeMotion(glb, motion)),
  });
}

function writeMotion(glb: GlbWriter, motion: (typeof motions)[number]): object {
  // Encourage lasts 2.4 s, which gives 28.8, rounded to 29 intervals and 30 keyframes. Times are
  // fractions of the whole, so the last keyframe still falls exactly on 2.4 s.
  const intervals = Math.round(motion.seconds * KEYFRAMES_PER_SECOND);
  const moments = Array.from({ length: intervals + 1 }, (_, frame) => frame / intervals);
  const rotations = moments.map((moment) => rotationsAt(motion, moment));
  const input = glb.add(
    new Float32Array(moments.map((moment) => moment * motion.seconds)),
    "SCALAR",
  );
  // Samplers and channels both follow this order, which is how a channel's index finds its
  // sampler.
  const names = [...(rotations[0]?.keys() ?? [])];
  return {
    name: motion.name,
    samplers: names.map((name) => ({
      input,
      output: glb.add(
        new Float32Array(rotations.flatMap((byBone) => byBone.get(name)?.toArray() ?? [])),
        "VEC4",
      ),
    })),
    channels: names.map((name, sampler) => ({
      sampler,
      target: { node: jointNumber(name), path: "rotation" },
    })),
  };
}
