export { Placeholder as default } from '../../router/Placeholder';
