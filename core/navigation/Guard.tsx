import { Component, type ReactNode } from 'react';

interface GuardProps {
  children: ReactNode;
  /** Shown in place of a page that can't be drawn; `retry` draws it anew. */
  fallback: (retry: () => void) => ReactNode;
}

/**
 * Catches a fault of one page, so that the others go on working. The framework reports the fault.
 */
export class Guard extends Component<GuardProps, { isBroken: boolean }> {
  state = { isBroken: false };

  static getDerivedStateFromError() {
    return { isBroken: true };
  }

  render() {
    return this.state.isBroken
      ? this.props.fallback(() => this.setState({ isBroken: false }))
      : this.props.children;
  }
}
