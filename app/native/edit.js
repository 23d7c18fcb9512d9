/** Changes a generated file. Fails if it no longer has the part to change, or the fix would be lost. */
module.exports = (file, part, replacement) => {
  const { contents, path } = file.modResults;
  const changed = contents.replace(part, replacement);
  if (changed === contents) throw new Error(`${path} no longer has ${part}`);
  file.modResults.contents = changed;
  return file;
};
