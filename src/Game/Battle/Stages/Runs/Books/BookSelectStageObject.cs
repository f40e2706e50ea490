namespace Game.Battle;

/// <summary>A floor of several stages with books to pick on the way, and a boss at its end.</summary>
public partial class BookSelectStageObject : BookRuleStageObject
{
    /// <summary>The stage at which the floor's reward is due.</summary>
    public int nextRewardStage => StageCount;

    protected override bool HasBar => true;

    public override void startUI()
    {
        mainNode.topNode2?.resourceNode1.reload(mainNode, Resource.Gold);
        ResetBar();
    }

    public override void updateProgressUI() => ShowBar();

    public override void runWaveReward(Action callback)
    {
        this.callback = callback;
        if (currentStageId == StageCount || currentStage != nextRewardStage)
            runBookSelect();
        else
            progressNode.playGetAni(runBookSelect);
    }
}
