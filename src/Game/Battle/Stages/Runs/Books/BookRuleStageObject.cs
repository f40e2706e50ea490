/*
 * Links the waves of a run to its pool of books. After a wave, runBookSelect asks
 * simpleChapterBookData whether an offer is due, and both outcomes end in runWaveRewardOver.
 * addTech gives a tech to the hero and settles the pool. start must run first, as it creates the
 * pool object that the record methods plan, restore or save.
 */
namespace Game.Battle;

/// <summary>A trial in which the hero picks books between the waves.</summary>
public partial class BookRuleStageObject : RunStageObject
{
    private const int Revives = 3;

    public ChapterBookIns simpleChapterBookData { get; private set; } = null!;

    public TrialBookSelectConfig bookSelect => trialData.config.bookSelect;

    public override bool needAutoSelect => trialData.hadClaimFirstReward;

    public override void start()
    {
        simpleChapterBookData = new ChapterBookIns();
        simpleChapterBookData.initBook(this);
        base.start();
    }

    /// <summary>Offers books if the wave that was just won is one of <see cref="TrialBookSelectConfig.bookStage"/>.</summary>
    public virtual void runBookSelect()
    {
        HoldBattle();
        // With currentStage at 3, index 2 is passed, which matches an entry of 3 in bookStage.
        if (simpleChapterBookData.checkBookOption(currentStage - 1)) // the next stage is set already
            runBookSelectAction(runWaveRewardOver);
        else
            runWaveRewardOver(null);
    }

    public override void addTech(TechData techData, bool loadByRecord = false)
    {
        battleObject.hero.addTech(techData, loadByRecord);
        // The recorded counts already leave out this pick, so it must not be deducted again.
        if (loadByRecord)
            return;

        // Returning the offer must come first. A book's last copy goes from 0 to 1 here and back
        // to 0 below; in reverse order it would stay at 1.
        simpleChapterBookData.prepareSelectTechConfig(techData.config);
        simpleChapterBookData.selectTechConfig(techData.config);
    }

    public override string getRewardDesc(bool passed) => DescribeWavesPassed(passed);

    public override void startRecord()
    {
        base.startRecord();
        reviveCount = Revives;
    }

    public override void prepareRecord(RecordData recordData)
    {
        base.prepareRecord(recordData);
        if (needRecord)
            simpleChapterBookData.prepareBook();
    }

    public override void loadByRecord(RecordData recordData)
    {
        base.loadByRecord(recordData);
        // A record without saved copies or boxes gets a new plan here.
        if (needRecord)
            simpleChapterBookData.reloadByRecord(recordData);
    }

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        if (needRecord)
            simpleChapterBookData.saveRecord(recordData);
    }

    /// <summary>Shows the offer that <see cref="simpleChapterBookData"/> has drawn.</summary>
    protected void runBookSelectAction(Action<IBattleWindow> callback)
    {
        var techs = simpleChapterBookData.getSelectTechConfigs().ConvertAll(book => mainData.getTechData(book.id)!);
        PopupManager.Instance.ShowWindow(new TrialTechChooseWindow(TrialRoguelikePoolType.common, techs, null, callback));
    }

    protected void runWaveRewardOver(IBattleWindow? window) => GoOnAfterChoice();
}
