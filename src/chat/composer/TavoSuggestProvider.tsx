import { createContext, type ReactNode, useContext, useState } from 'react';

interface Suggestions {
  isShow: boolean;
  setIsShow: (isShow: boolean) => void;
  data: readonly string[];
}

/** The team answers in Vietnamese, so these are never translated. */
const PHRASES = [
  'Tín hiệu chập chờn, mất kết nối',
  'Tôi không vào được lớp',
  'Không nghe được âm thanh và không thấy hình ảnh của giáo viên trong phòng học',
  'Không thể tham gia lớp học',
  'Không thể xem video',
];

const Context = createContext<Suggestions>({ isShow: false, setIsShow: () => undefined, data: [] });

/** What learners most often write to the Tavo team, for one chat. Hidden until something shows it. */
export function TavoSuggestProvider({ children }: { children: ReactNode }) {
  const [isShow, setIsShow] = useState(false);
  return <Context value={{ isShow, setIsShow, data: PHRASES }}>{children}</Context>;
}

export const useTavoSuggestMessage = (): Suggestions => useContext(Context);
