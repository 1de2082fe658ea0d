import { Component, type ReactNode } from 'react';

interface PageGuardProps {
  children: ReactNode;
  /** Stands in for a page that broke while it was drawn; `again` draws it anew. */
  broken: (again: () => void) => ReactNode;
}

/** One broken page leaves the rest of the app standing. */
export class PageGuard extends Component<PageGuardProps, { isBroken: boolean }> {
  override state = { isBroken: false };

  static getDerivedStateFromError = () => ({ isBroken: true });

  again = () => this.setState({ isBroken: false });

  override render() {
    return this.state.isBroken ? this.props.broken(this.again) : this.props.children;
  }
}
