export { default } from '@/pages/notBuilt/NotBuiltPage';
