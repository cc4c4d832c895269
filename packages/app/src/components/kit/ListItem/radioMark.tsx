import { AwesomeIcon } from '../AwesomeIcon/AwesomeIcon';

const Chosen = () => <AwesomeIcon icon="circle-dot" type="regular" size="2xl" />;
const NotChosen = () => <AwesomeIcon icon="circle" type="regular" size="2xl" />;

/** The icon of a row in a list of which one row can be chosen. */
export const radioMark = (isChosen: boolean) => (isChosen ? Chosen : NotChosen);
