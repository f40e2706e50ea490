using CommonUI;
using EducationUI;

namespace ClanUI;

/// <summary>The common part of both kinds of task cells: a picture, and a reward that depends on the player's stage.</summary>
public abstract class ClanTaskCell : UIComponent
{
    private SimpleRewardListConfig rewardConfig = [];

    protected EducationNode educationNode { get; private set; } = null!;

    protected EducationData educationData => educationNode.mainData;

    protected void Begin(EducationNode main, ClanTaskConfig task)
    {
        Scope.Renew(main);
        educationNode = main;
        GetChild<Label>("scene")!.Icon = $"ui://ClanUI/Task{task.id}";
    }

    protected void reloadRewardConfig(SimpleRewardListConfig reward)
    {
        rewardConfig = reward;
        GetChild<UIList>("rewardList")!.Fill(rewardConfig, static (ItemNode1 cell, SimpleRewardConfig one) => cell.reload(one));
    }

    protected void Pay(string channel)
    {
        var reward = educationData.instantiateReward(rewardConfig, InstantiateRewardFlag.None, true, true);
        educationData.claimReward(reward, channel);
        PopupManager.Instance.ShowWindow(new RewardWindow(reward));
    }
}
