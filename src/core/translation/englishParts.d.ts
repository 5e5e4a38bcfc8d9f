/** The English texts of a source file and of everything that it imports, made by the build. */
declare module "virtual:*?english";
