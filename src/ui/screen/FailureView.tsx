import { MessageView } from './MessageView';

interface FailureViewProps {
  onRetry: () => void;
  /** For a part of a page that has its own way on. */
  isQuiet?: boolean;
}

/** Stands for what could not be had, and asks for it again. */
export const FailureView = ({ onRetry, isQuiet = false }: FailureViewProps) => (
  <MessageView
    icon="tavoSorry"
    tx="internet.unknown-error"
    action={{ tx: 'vocabulary.action_retry', look: isQuiet ? 'quiet' : undefined, onPress: onRetry }}
  />
);
