// The city belongs to the map and to its names: both come in one piece, with the first page that shows a map.
export { addressAt, findAddresses } from './addressBook';
export { default } from './DrawnMap';
