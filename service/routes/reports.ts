/*
 * Collects the reports of all members in one list of the world; the update only echoes its id and
 * type.
 */
import {selfOf, textIn} from '../lookup';
import {Refusal, type Routes} from '../route';

export const reports: Routes = {
  /** Nobody can report the same thing twice. */
  'POST reports/report': call => {
    const {reports} = call.world;
    const {id: memberId} = selfOf(call);
    const {type = '', target_id} = call.query;
    const targetId = Number(target_id);
    // Member, type and target decide; another reason does not make a new report.
    if (
      reports.some(each => each.memberId === memberId && each.type === type && each.targetId === targetId)
    ) {
      throw new Refusal(4100, 'You have reported this already.');
    }
    reports.push({memberId, type, targetId, reason: textIn(call, 'reason')});
    // The id is the position counted from one, so it relies on nothing being removed.
    return {report: {id: reports.length, type, target_id: targetId}};
  },
  'POST reports/update': call => {
    selfOf(call);
    const {id, type} = call.query;
    return {update: {id: Number(id), type}};
  },
};
