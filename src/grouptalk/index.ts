export { GroupTalkHost } from './GroupTalkHost';
