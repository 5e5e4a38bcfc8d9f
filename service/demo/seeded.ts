import { createHash } from "node:crypto";

/**
 * Returns the same id for the same name in every database, so that links still work after the demo
 * school was created again.
 */
export function demoId(name: string): string {
  const hex = createHash("sha1").update(`vovazezozer-demo:${name}`).digest("hex");
  return [
    hex.slice(0, 8),
    hex.slice(8, 12),
    `5${hex.slice(13, 16)}`,
    `8${hex.slice(17, 20)}`,
    hex.slice(20, 32),
  ].join("-");
}

/** Random numbers that are always the same for the same name. */
export class SeededRandom {
  #state: number;

  constructor(name: string) {
    // A simple hash is enough here, and much faster than a cryptographic one. The demo school uses
    // tens of thousands of names.
    let hash = 2_166_136_261;
    for (let index = 0; index < name.length; index++) {
      hash = Math.imul(hash ^ name.charCodeAt(index), 16_777_619);
    }
    this.#state = hash >>> 0;
  }

  /** Returns a number from 0 up to, but not including, 1. */
  next(): number {
    this.#state = (this.#state + 0x6d2b79f5) >>> 0;
    let mixed = this.#state;
    mixed = Math.imul(mixed ^ (mixed >>> 15), mixed | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  }

  integerBelow(below: number): number {
    return Math.floor(this.next() * below);
  }

  happens(probability: number): boolean {
    return this.next() < probability;
  }

  pick<const Items extends readonly [unknown, ...unknown[]]>(items: Items): Items[number] {
    return items[this.integerBelow(items.length)] ?? items[0];
  }
}
