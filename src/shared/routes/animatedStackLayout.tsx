import { Component, createRef, type ReactNode } from 'react';

import {
  canAnimateScreens,
  SCREENS_CLASS,
  startScreenTransition,
} from '@/platform/screenTransition';

import { getScreenTransition, type Screens } from './getScreenTransition';

type StackLayoutProps = Omit<Screens, 'routes'> & {
  state: Pick<Screens, 'routes'>;
  children: ReactNode;
};

/** For a stack's `layout`: animates transitions in browsers, where the native stack has none. */
export const animatedStackLayout = (props: StackLayoutProps) => <AnimatedStackLayout {...props} />;

type ShowTransition = ReturnType<typeof startScreenTransition>;

/** A class component, since only these have `getSnapshotBeforeUpdate`. */
class AnimatedStackLayout extends Component<StackLayoutProps> {
  private readonly host = createRef<HTMLDivElement>();
  private endTransition = () => {};

  override getSnapshotBeforeUpdate(before: StackLayoutProps): ShowTransition | null {
    const move = getScreenTransition(
      { ...before, ...before.state },
      { ...this.props, ...this.props.state },
    );
    if (!move || !canAnimateScreens()) return null;
    this.endTransition();
    const old = this.findScreen(before);
    return old ? startScreenTransition(move, old) : null;
  }

  override componentDidUpdate(_: StackLayoutProps, __: unknown, showChange: ShowTransition | null) {
    const opened = showChange && this.findScreen(this.props);
    if (opened) this.endTransition = showChange(opened);
  }

  override componentWillUnmount() {
    this.endTransition();
  }

  override render() {
    return (
      <div ref={this.host} className={SCREENS_CLASS}>
        {this.props.children}
      </div>
    );
  }

  /**
   * The stack renders an element that measures its size, then a container with its screens in
   * route order.
   */
  private findScreen({ state }: StackLayoutProps): HTMLElement | undefined {
    const screen = this.host.current?.lastElementChild?.children[state.routes.length - 1];
    return screen instanceof HTMLElement ? screen : undefined;
  }
}
