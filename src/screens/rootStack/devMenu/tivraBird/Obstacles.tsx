import { useRef, useState } from 'react';

import { useTivraBirdStates } from '@/core/state';

import {
  createPipe,
  creationInterval,
  pipeStart,
  prunePipes,
  PRUNING_PAUSE,
  pruningInterval,
  type Pipe,
} from './gameRules';
import { appWindow } from './gameSizes';
import { Obstacle } from './Obstacle';
import { pipePositions } from './pipePositions';
import { useGameOverEffect } from './useGameOverEffect';
import { useGameStateEffect } from './useGameStateEffect';

/** Has no size: on returning to a running game the bird can fall, but not hit a pipe yet. */
const placeholder: Pipe = {
  id: 1,
  x: pipeStart(appWindow),
  y: 0,
  width: 0,
  height: 0,
  type: 'light',
};

export function Obstacles() {
  const { level } = useTivraBirdStates().tivraBirdStates;
  const [pipes, setPipes] = useState<readonly Pipe[]>([placeholder]);
  const isPruningRef = useRef(false);

  useGameStateEffect(() => {
    if (isPruningRef.current) return;
    const pipe = createPipe(appWindow, Date.now());
    setPipes((current) => [...current, pipe]);
  }, creationInterval(level));

  useGameStateEffect(() => {
    isPruningRef.current = true;
    setPipes((current) => prunePipes(current, pipePositions));
    setTimeout(() => {
      isPruningRef.current = false;
    }, PRUNING_PAUSE);
  }, pruningInterval(level));

  useGameOverEffect(() => setPipes([]));

  return pipes.map((pipe) => <Obstacle key={pipe.id} pipe={pipe} />);
}
