namespace Game.Battle;

/// <summary>
/// The main line. The player's progress is saved after each stage; a stage itself can't be saved and continued.
/// </summary>
public partial class MainStageObject : BattleStageObject
{
    public ChapterData? mainChapterData { get; private set; }

    public override void start()
    {
        base.start();
        mainChapterData = chapterData as ChapterData;
        startUI();
    }

    public override void stop()
    {
        stopUI();
        base.stop();
    }

    public virtual void startUI() { }

    public virtual void stopUI() { }

    public override void changeUIOnWaveStay()
    {
        var hud = mainNode.battleUINode;
        hud.modePage.SelectedPage = isTimeLimitOrBossStage ? "boss" : "normal";
        hud.ShowFoeCounter();
    }
}
