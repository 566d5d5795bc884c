export { tabPageLayout as tabLayout } from '../navigator/pageFocus';
