export type { Option } from './options';
export { DatePicker } from './DatePicker';
export { Picker } from './Picker';
export { PickerSheet } from './PickerSheet';
