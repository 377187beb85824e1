export { DesignSheet } from './DesignSheet';
