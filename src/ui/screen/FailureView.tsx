import { MessageView } from './MessageView';

interface FailureViewProps {
  onRetry: () => void;
  /** What the service says about it. */
  text?: string;
  /** For a part of a page that has its own way on. */
  isQuiet?: boolean;
}

/** Stands for what could not be had, and asks for it again. */
export const FailureView = ({ onRetry, text, isQuiet = false }: FailureViewProps) => (
  <MessageView
    icon="tavoSorry"
    tx={text ? undefined : 'internet.unknown-error'}
    text={text}
    action={{ tx: 'vocabulary.action_retry', look: isQuiet ? 'quiet' : undefined, onPress: onRetry }}
  />
);
