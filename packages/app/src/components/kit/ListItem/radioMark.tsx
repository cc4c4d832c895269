import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';

const Chosen = () => <AwesomeIcon icon="circle-dot" type="regular" size="2xl" />;
const NotChosen = () => <AwesomeIcon icon="circle" type="regular" size="2xl" />;

/** The mark of a row of which one can be chosen. */
export const radioMark = (isChosen: boolean) => (isChosen ? Chosen : NotChosen);
