/** The English of a source file and of all that it imports; the build makes it from the pairs. */
declare module "virtual:*?english";
