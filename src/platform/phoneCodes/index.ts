export { serviceCodes as phoneCodes } from './serviceCodes';
