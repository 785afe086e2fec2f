// What an import of a picture gives: an address in the browser, an asset's number on phones. `Image` takes both.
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
