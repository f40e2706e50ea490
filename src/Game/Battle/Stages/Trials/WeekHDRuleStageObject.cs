namespace Game.Battle;

/// <summary>The boss of the week.</summary>
// TODO: events - how strong he is this week
public partial class WeekHDRuleStageObject : TrialStageObject
{
    public override bool needRecord => false;

    public override void updateProgressUI()
    {
        base.updateProgressUI();
        mainNode.battleUINode.bossHealthNode.trialTitleLabel.Text = trialData.config.localizedName;
    }
}
