import { v2 } from '../http';

export const tutorial = {
  updateDemoClass: (action: string) => v2.post('/users/update-demo-class', { action }),
  updateLearningState: (learning_strategy: number) => v2.post('/users/update-learning-strategy', { learning_strategy }),
};
