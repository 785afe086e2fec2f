export { Fragment as StatusBarScreen } from 'react';
