// An imported image is a URL in the browser and an asset number on phones. `Image` takes both.
declare module '*.png' {
  const picture: import('react-native').ImageSourcePropType;
  export default picture;
}
declare module '*.jpg' {
  const picture: import('react-native').ImageSourcePropType;
  export default picture;
}
declare module '*.gif' {
  const picture: import('react-native').ImageSourcePropType;
  export default picture;
}
