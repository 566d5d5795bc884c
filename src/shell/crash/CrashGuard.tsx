import { Component, type ErrorInfo, type ReactNode } from 'react';

import { clearQueries } from '@/core/queries/clearQueries';
import { restart } from '@/platform/restart';
import { reportFailure } from '@/ui/guard';

import { CrashView } from './CrashView';

const RESTARTS_AFTER_MS = 350;

interface Props {
  children: ReactNode;
  /** A crash of the first screens would otherwise stay behind the splash screen. */
  hideSplashScreen?: () => void;
}

/** Whatever fails while drawing, the learner sees a way on instead of an empty screen. */
export class CrashGuard extends Component<Props, { hasError: boolean }> {
  override state = { hasError: false };

  static getDerivedStateFromError = () => ({ hasError: true });

  override componentDidCatch(failure: unknown, info: ErrorInfo): void {
    reportFailure(failure, info);
    this.props.hideSplashScreen?.();
    // What could not be drawn may have been kept from an earlier run: the next one fetches it anew.
    clearQueries();
  }

  /** Draws the app again, which may already help, and then starts it anew. */
  reloadApp = (): void => {
    this.setState({ hasError: false });
    setTimeout(restart, RESTARTS_AFTER_MS);
  };

  override render(): ReactNode {
    return this.state.hasError ? <CrashView onRestart={this.reloadApp} /> : this.props.children;
  }
}
