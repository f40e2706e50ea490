using Engine.UI;
using Game.Meta.Rewards;
using Game.Modes;

namespace Game.Battle.Stages;

/// <summary>A trial as most of them are.</summary>
// TODO: stages - trials
public partial class TrialStageObject : BattleStageObject
{
    public TrialData trialData => (TrialData)chapterData;

    /// <summary>What the player gets back of what he paid.</summary>
    public int energy { get; protected set; }

    /// <summary>So many times he paid, and is rewarded.</summary>
    public int rewardTime { get; protected set; } = 1;

    public virtual SimpleRewardListConfig getReward(bool passed, bool preview = false) =>
        passed ? chapterData.con.reward : new SimpleRewardListConfig();

    public virtual SimpleRewardListConfig getDisplayReward(SimpleRewardListConfig config) => config;

    public virtual string getRewardDesc(bool passed) => "";

    /// <summary>More to say about the result.</summary>
    public virtual UIComponent? getRewardResultNode(bool passed) => null;
}
