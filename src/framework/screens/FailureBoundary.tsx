import { Component, type ComponentType, type ReactNode } from 'react';

import { reportError } from '@/framework/telemetry/reportError';

import { FailureBox, messageOf } from './FailureBox';

export interface FailureProps {
  error: unknown;
  retry: () => void;
}

interface Props {
  /** What it holds, for the report: "pantalla: home". */
  part: string;
  /** Drawn in its place once it has failed. Without one a release draws nothing there. */
  fallback?: ComponentType<FailureProps>;
  /** Whether what is around it has nothing to show without it, and fails with it. */
  endsHolder?: () => boolean;
  children: ReactNode;
}

interface State {
  failure?: { error: unknown };
}

/**
 * Keeps a failure while drawing to the part that fails. New children, or `retry`, are another chance.
 * In development React itself logs what is caught here.
 */
export class FailureBoundary extends Component<Props, State> {
  state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    return { failure: { error } };
  }

  componentDidCatch(error: unknown) {
    if (__DEV__) return;
    reportError({
      segment: 'UI_COMPONENT_ERRORS',
      tipo: 'SCREEN_MOUNT_FAILURE',
      mensaje: `Falla en montaje de ${this.props.part}`,
      attributes: { operation: 'SCREEN_MOUNT', error_message: messageOf(error) },
    });
  }

  componentDidUpdate(previous: Props, { failure }: State) {
    const stillFailed = failure && failure === this.state.failure;
    if (stillFailed && previous.children !== this.props.children) this.retry();
  }

  retry() {
    this.setState({ failure: undefined });
  }

  render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    const { fallback: Fallback = FailureBox, endsHolder } = this.props;
    if (endsHolder?.()) throw failure.error;
    return <Fallback error={failure.error} retry={() => this.retry()} />;
  }
}
