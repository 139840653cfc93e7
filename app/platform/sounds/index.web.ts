import {stage} from '../stage';

export const playSound = async (file: unknown) => void stage.recorded.sounds.push(file);
