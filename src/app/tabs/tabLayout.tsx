export { tabPageLayout as tabLayout } from '../routes/pageFocus';
