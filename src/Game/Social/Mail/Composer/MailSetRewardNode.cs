/*
 * Keeps the rewards of a new mail in rewardList and draws a row for each. The add button appends
 * gold in the usual amount; a tap on a row opens MailSetRewardAddNode, which edits that same
 * object, so its callback only has to redraw the row.
 */
using EducationUI;

namespace MailUI;

/// <summary>The rewards of a new mail. A tap on one changes it.</summary>
public partial class MailSetRewardNode
{
    public List<SimpleRewardConfig> rewardList { get; } = [];

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Scope.On(addBtn.Clicked, () =>
        {
            // A new object for each tap, because the picker changes it in place and a shared one
            // would alter several rows.
            rewardList.Add(new SimpleRewardConfig(SimpleRewardType.Resource, Resource.Gold, MailSetRewardAddNode.UsualAmount));
            reloadList();
        });
        reloadList();
    }

    public void reloadList() => list.Fill(rewardList, (MailSetRewardCellNode row, SimpleRewardConfig reward) =>
    {
        row.node.reload(reward);
        row.Scope.On(row.deleteButton.Clicked, () =>
        {
            rewardList.Remove(reward);
            reloadList();
        });
        row.Scope.On(row.touchArea.Clicked, () => MailSetRewardAddNode.Show(reward, row, () => row.node.reload(reward)));
    });
}
