namespace Game.Battle;

/// <summary>
/// A fight against one of the day's bosses of the weekly event. He is stronger the further the player has come in the main line.
/// </summary>
public class WeekHDRuleStageObject : TrialStageObject
{
    public override bool needRecord => false;

    public override void updateProgressUI()
    {
        base.updateProgressUI();
        mainNode.battleUINode.bossHealthNode.trialTitleLabel.Text = trialData.config.localizedName;
    }

    public override void runChangeStageAction()
    {
        base.runChangeStageAction();
        if (trialData.dataRoot.weekHDData is not { curStageData: { } road } week || difficulty is not { } level)
            return;

        var asked = week.getDifficultyConfig((mainData.chapterData?.maxStage ?? 0) + 1, trialData.id)
            ?? new ChapterDifficultyConfig { health = 1, attack = 1 };
        difficulty = new ChapterDifficultyConfig
        {
            startWave = level.startWave,
            clearRate = level.clearRate,
            health = level.health * road.health * asked.health,
            attack = level.attack * road.attack * asked.attack,
            healthRate = level.healthRate * road.healthRate * asked.healthRate,
            attackRate = level.attackRate * road.attackRate * asked.attackRate,
        };
        reloadHealth();
        reloadFoeExp();
    }
}
