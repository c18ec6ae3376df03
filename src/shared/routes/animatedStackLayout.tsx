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

type RunTransition = ReturnType<typeof startScreenTransition>;

/** A class component, since only these have `getSnapshotBeforeUpdate`. */
class AnimatedStackLayout extends Component<StackLayoutProps> {
  private readonly host = createRef<HTMLDivElement>();
  private endTransition = () => {};

  override getSnapshotBeforeUpdate(before: StackLayoutProps): RunTransition | null {
    const transition = getScreenTransition(
      { ...before, ...before.state },
      { ...this.props, ...this.props.state },
    );
    if (!transition || !canAnimateScreens()) return null;
    this.endTransition();
    const previousScreen = this.findScreen(before);
    return previousScreen ? startScreenTransition(transition, previousScreen) : null;
  }

  override componentDidUpdate(
    _: StackLayoutProps,
    __: unknown,
    runTransition: RunTransition | null,
  ) {
    const currentScreen = runTransition && this.findScreen(this.props);
    if (currentScreen) this.endTransition = runTransition(currentScreen);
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
