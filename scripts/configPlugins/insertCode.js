const { CodeGenerator } = require('expo/config-plugins');

/** Inserts code before a line of a generated Swift or Kotlin file. A second prebuild replaces it. */
module.exports = (mod, anchor, tag, newSrc) => {
  const place = { src: mod.modResults.contents, anchor, offset: 0 };
  const { contents } = CodeGenerator.mergeContents({ ...place, tag, newSrc, comment: '//' });
  mod.modResults.contents = contents;
};
