const { transform } = require('@expo/metro-config/babel-transformer');

/** An icon of the package is imported as the outline that it draws: a text for `d` of a path, on a square of 256. */
module.exports.transform = (file) => {
  if (!file.filename.endsWith('.svg')) return transform(file);
  const [, outline] = file.src.match(/ d="([^"]+)"/);
  return transform({ ...file, src: `export default '${outline}';` });
};
