import { readFileSync } from "node:fs";
import { findTexts } from "./texts/findTexts";
import { hasWords } from "./texts/places";
import { pairFiles, readPairs } from "./texts/readPairs";
import { sourceFiles } from "./texts/sourceFiles";

const pairs = pairFiles().flatMap(readPairs);
const known = new Set(pairs.map(({ polish }) => polish));
