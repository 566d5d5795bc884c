// Every shared component. Sounds have a door of their own, `@/ui/sounds`: their player comes with the screens that play.
export { useActionSheet } from './actionSheet';
export { LottieAnimationView, lottieRegistry } from './animations';
export { BrowserScreen, EmbeddedPage } from './browser';
export { ActivityButton } from './button/ActivityButton';
export { BGIconButton } from './button/BGIconButton';
export { BGTextButton } from './button/BGTextButton';
export { Button } from './button/Button';
export { ButtonIconText } from './button/ButtonIconText';
export { CloseButton } from './button/CloseButton';
export { MainButton } from './button/MainButton';
export { PillButton } from './button/PillButton';
export { ProfileButton } from './button/ProfileButton';
export { RoundButton } from './button/RoundButton';
export { SwitchMark } from './button/SwitchMark';
export { Drawer } from './drawer/Drawer';
export { CodeField } from './field/CodeField';
export { hasOwnKeys } from './field/hasOwnKeys';
export { Input } from './field/Input';
export { InputFrame } from './field/InputFrame';
export { PasswordField } from './field/PasswordField';
export { SearchField } from './field/SearchField';
export { SearchSpinner } from './field/SearchSpinner';
export { TextField } from './field/TextField';
export { WritingCard } from './field/WritingCard';
export { Guard, TapShield } from './guard';
export { Icon, type IconName, iconRegistry, pictures } from './icons';
export { ChasingDots } from './icons/ChasingDots';
export { Flag } from './flag/Flag';
export {
  AutoImage,
  Avatar,
  Image,
  ImageModal,
  ImageSharedElement,
  ShimmerPlaceholder,
  useAutoImage,
  useImageViewer,
  usePicturePicker,
} from './images';
export { KeyboardScrollView } from './keyboard/KeyboardScrollView';
export { ChangeLanguage } from './language/ChangeLanguage';
export { Divider } from './layout/Divider';
export { LoadingRows, LongList, PagedList, PictureRow, TalkList, type TalkListRef, usePages, WholeList } from './list';
export { AModal } from './modal';
export { Collapse, Motion } from './motion';
export { Flip } from './motion/Flip';
export { showNotification } from './notices/showNotification';
export { Overlay, useFocusKept } from './overlay';
export { Dots, Pager, TabView, type TabPage, useReadInFront } from './pager';
export { DatePicker, Picker, PickerSheet } from './picker';
export { Popover, usePopover } from './popover';
export { ProgressBar } from './progress/ProgressBar';
export { ProgressRow } from './progress/ProgressRow';
export { AvoidKeyboardView } from './screen/AvoidKeyboardView';
export { FailureView } from './screen/FailureView';
export { Header } from './screen/Header';
export { MessageView } from './screen/MessageView';
export { Outlook } from './screen/Outlook';
export { PageSkeleton } from './screen/PageSkeleton';
export { Screen } from './screen/Screen';
export { ScreenBGView } from './screen/ScreenBGView';
export { useIsWhole } from './screen/useIsWhole';
export { RefreshControl, useScrollEnd } from './scroll';
export { BottomSheet, type BottomSheetRef, SheetHeader, SheetIsOpen, useSheet, useShownSheet } from './sheet';
export { BulletText } from './text/BulletText';
export { Chip } from './text/Chip';
export { CountBadge } from './text/CountBadge';
export { GradientText } from './text/GradientText';
export { $sizeStyles, I18Text } from './text/I18Text';
export { I18TextMarkdown } from './text/I18TextMarkdown';
export { TranslateLink } from './text/TranslateLink';
export { Tip } from './tooltip/Tip';
export { TooltipArrow } from './tooltip/TooltipArrow';
export { Touch } from './touch/Touch';
export { Video } from './video/Video';
export { videoIdOf } from './video/videoIdOf';
