export { Button as TabButton } from '@/components/ui/Button';
