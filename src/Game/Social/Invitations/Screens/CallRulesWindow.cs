using CallUI;

namespace Game.Social;

/// <summary>The rules and rewards of an invitation event.</summary>
public sealed class CallRulesWindow(CallForm form) : BattleWindow<CallRulesMainNode, CallRulesNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.descLabel.Text = LocalizedUtils.StringForKey(form.Event.config.Rules);
        viewNode.list.FillRewards(Rewards(form.Root));
    }

    /// <summary>With a team reward the sum of all rewards; without one, each slot's first reward, the last slot first.</summary>
    private static IEnumerable<SimpleRewardConfig> Rewards(CallDataRoot root)
    {
        var slots = root.setUserList.Select(static slot => slot.config.reward);
        if (!root.config.HasTeamReward)
            return slots.Reverse().SelectMany(static reward => reward.Take(1));

        var all = slots.Append(root.config.setMaxStageReward).SelectMany(static list => list);
        SimpleRewardListConfig sum = [.. all.Select(static one => one.copy())];
        sum.merge();
        return sum;
    }
}
