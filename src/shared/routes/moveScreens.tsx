import { Component, createRef, type ReactNode } from 'react';

import { canMoveScreens, moveScreen, SCREENS_CLASS } from '@/platform/screenMove';

import { findMove, type Screens } from './findMove';

type StackLayoutProps = Omit<Screens, 'routes'> & {
  state: Pick<Screens, 'routes'>;
  children: ReactNode;
};

/** For a stack's `layout`: animates transitions in browsers, where the native stack has none. */
export const moveScreens = (props: StackLayoutProps) => <ScreenMoves {...props} />;

type ShowChange = ReturnType<typeof moveScreen>;

/** A class component, since only these have `getSnapshotBeforeUpdate`. */
class ScreenMoves extends Component<StackLayoutProps> {
  private readonly host = createRef<HTMLDivElement>();
  private endMove = () => {};

  override getSnapshotBeforeUpdate(before: StackLayoutProps): ShowChange | null {
    const move = findMove({ ...before, ...before.state }, { ...this.props, ...this.props.state });
    if (!move || !canMoveScreens()) return null;
    this.endMove();
    const old = this.findScreen(before);
    return old ? moveScreen(move, old) : null;
  }

  override componentDidUpdate(_: StackLayoutProps, __: unknown, showChange: ShowChange | null) {
    const opened = showChange && this.findScreen(this.props);
    if (opened) this.endMove = showChange(opened);
  }

  override componentWillUnmount() {
    this.endMove();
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
