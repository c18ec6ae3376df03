import { Sheets } from '../olderFields/Sheets';
import { Snackbars } from '../olderFields/Snackbars';

export default function Page() {
  return (
    <>
      <Snackbars />
      <Sheets />
    </>
  );
}
