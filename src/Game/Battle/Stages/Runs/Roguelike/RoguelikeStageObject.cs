/*
 * Runs the offers after a wave as a chain: runWaveReward, runWaveCommonReward, runWaveAdventure
 * and at last GoOnAfterChoice, which calls the callback stored at the start. A step either shows a
 * window that carries the next step, or passes straight on to it. The two indexes and selectObjs
 * hold what the player has picked. addTech and popAdventureResultWindow advance them, getTechType
 * and getAdventureId read the indexes to choose the next offer, and saveRecord and loadByRecord
 * carry them through a saved run.
 */
namespace Game.Battle;

/// <summary>
/// A run in which the hero learns techs on the way. After a wave, configuration can offer a tech, then a common tech, then an
/// adventure.
/// </summary>
public partial class RoguelikeStageObject : RunStageObject
{
    private const int TechsInOffer = 2;
    private const float ToldFor = 2;

    /// <summary>Number of picks outside the common pool.</summary>
    public int selectIndex { get; private set; }

    /// <summary>Number of adventures that the player has answered.</summary>
    public int adventureIndex { get; private set; }

    public override bool needAutoSelect => trialData.hadClaimFirstReward;

    internal TrialRoguelikeConfig Rules => trialData.config.roguelike;

    protected override bool HasBar => true;

    public override void start()
    {
        base.start();
        // Both sequences begin again at their first entry, so this is done before anything asks
        // for an offer.
        selectIndex = adventureIndex = 0;
        FillPools();
        ResetBar();
    }

    public override void stop()
    {
        // Clears the marks on all techs in mainData, not only on those learned, because this data
        // outlives the run and addTech reads poolType and listType from it.
        foreach (var tech in mainData.techDataRoot.dataList)
            tech.poolType = tech.listType = tech.levelType = "";
        base.stop();
    }

    public override void updateProgressUI() => ShowBar();

    public override void runWaveReward(Action callback)
    {
        // GoOnAfterChoice calls this at the end of the chain, so it must be set before any step
        // runs.
        this.callback = callback;
        // An offer needs a stage listed in box.tech, a pool type, at least one tech and a weapon
        // in the hero's suit. If one of them is missing, the common step runs at once, with null
        // because no window is open.
        if (Rules.box.tech.Contains(currentStage) && getTechType() is { } poolType
            && getTechData(TechsInOffer, poolType) is [_, ..] techs && mainData.heroData.suitData?.weapon is { } weapon)
            PopupManager.Instance.ShowWindow(new TrialTechChooseWindow(poolType, techs, SkillOf(weapon, poolType), runWaveCommonReward));
        else
            runWaveCommonReward(null);
    }

    public override void addTech(TechData techData, bool loadByRecord = false)
    {
        battleObject.hero.addTech(techData, loadByRecord);
        TakeFromPools(techData);
        // A tech from a record leaves the pools too, but is not counted again, since loadByRecord
        // restores the counts themselves.
        if (loadByRecord)
            return;

        if (techData.poolType == TrialRoguelikePoolType.common)
        {
            // A common pick sets each family's weight back to 0 and keeps its totalCount. It does
            // not move selectIndex, so the sequence of pools stays where it was.
            selectObjs.ForEach(static family => family.selectCount = 0);
            return;
        }

        // A family gets its entry at its first pick, so selectObjs holds only families that have
        // been picked.
        var picked = selectObjs.Find(family => family.type == techData.listType);
        if (picked == null)
            selectObjs.Add(picked = new TechSelectObject(techData.listType));
        picked.totalCount++;
        picked.selectCount++;
        selectIndex++;
    }

    /// <summary>The pool of the next offer.</summary>
    public string? getTechType()
    {
        // With loop, the sequence repeats: for three entries and selectIndex 4, 4 % 3 gives entry
        // 1. Without loop, each entry serves once, and past the end a pool is drawn at random. An
        // empty sequence also leads to the draw, which keeps the modulo from dividing by zero. Two
        // calls can differ because of the draw, so a caller should keep the result.
        var select = Rules.select;
        return select.loop && select.seq.Count > 0
            ? select.seq[selectIndex % select.seq.Count]
            : select.seq.ElementAtOrDefault(selectIndex) ?? select.pool.getRandomOne()?.type;
    }

    /// <summary>
    /// The empty sequence is matched first, so that neither the modulo nor Count - 1 meets a count
    /// of 0. Without loop the last adventure repeats: with three entries and adventureIndex 5,
    /// Math.Min gives entry 2.
    /// </summary>
    public int getAdventureId() => Rules.adventure switch
    {
        { seq: [] } => IC.NotFound,
        { loop: true, seq: var seq } => seq[adventureIndex % seq.Count],
        { seq: var seq } => seq[Math.Min(adventureIndex, seq.Count - 1)],
    };

    public override string getRewardDesc(bool passed) => DescribeWavesPassed(passed);

    public override void loadByRecord(RecordData recordData)
    {
        base.loadByRecord(recordData);
        var saved = recordData.cacheData;
        selectIndex = saved.intValue("selectIndex");
        adventureIndex = saved.intValue("adventureIndex");
        // The families are appended, so selectObjs must be empty here, or a family would stand in
        // it twice.
        selectObjs.AddRange(recordData.selectTech.Select(static family => TechSelectObject.Load(family as Dictionary<string, object?>)));
    }

    public override void saveRecord(RecordData recordData)
    {
        base.saveRecord(recordData);
        var saved = recordData.cacheData;
        saved.setInt("selectIndex", selectIndex);
        saved.setInt("adventureIndex", adventureIndex);
        // Cleared first, because a record that is saved again would otherwise collect the same
        // families twice.
        recordData.selectTech.Clear();
        recordData.selectTech.AddRange(selectObjs.Select(static family => family.toCacheData()));
        saved["selectTech"] = recordData.selectTech;
    }

    /// <summary>
    /// Gives the weapon skill that belongs to the pool, by position. It is null for other pools and
    /// for a weapon with too few skills.
    /// </summary>
    private static IEquipmentSkillConfig? SkillOf(EquipmentInstance weapon, string poolType) => poolType switch
    {
        TrialRoguelikePoolType.skill1 => weapon.config.skills.ElementAtOrDefault(0),
        TrialRoguelikePoolType.skill2 => weapon.config.skills.ElementAtOrDefault(1),
        TrialRoguelikePoolType.skill3 => weapon.config.skills.ElementAtOrDefault(2),
        _ => null,
    };

    /// <summary>
    /// Without an earlier window the new one opens now. Otherwise it is hung on the earlier one as
    /// nextWindow, to follow it.
    /// </summary>
    private static void ShowAfter<T>(IBattleWindow? before, T window) where T : Window, IBattleWindow
    {
        if (before == null)
            PopupManager.Instance.ShowWindow(window);
        else
            before.nextWindow = window;
    }

    /// <summary>
    /// chooseWindow is null if the tech step showed nothing. With no common offer it is handed on
    /// unchanged, so that the adventure can still follow it.
    /// </summary>
    private void runWaveCommonReward(IBattleWindow? chooseWindow)
    {
        if (Rules.box.common.Contains(currentStage) && getTechData(TechsInOffer, TrialRoguelikePoolType.common) is [_, ..] techs)
            ShowAfter(chooseWindow, new TrialTechChooseWindow(TrialRoguelikePoolType.common, techs, null, runWaveAdventure));
        else
            runWaveAdventure(chooseWindow);
    }

    private void runWaveAdventure(IBattleWindow? chooseWindow)
    {
        if (Rules.box.adventure.Contains(currentStage) && mainData.stageRewardDataRoot.getData(getAdventureId()) is { } adventure)
            ShowAfter(chooseWindow, new AdventureChoseWindow(adventure, GoOnAfterChoice, popAdventureResultWindow));
        else
            GoOnAfterChoice();
    }

    private void popAdventureResultWindow(StageRewardData rewardData, Action goOn, StageRewardOption? option)
    {
        // Counted for each answer, even one that brings no tech, so the next adventure is the next
        // in the sequence.
        adventureIndex++;
        var hero = battleObject.hero;
        // A missing option or result falls back to DefaultOption, and a result without rewards
        // gives an empty list, so that only goOn runs.
        foreach (var reward in rewardData.config.rewards.GetValueOrDefault(option?.result ?? StageRewardOption.DefaultOption) ?? [])
        {
            // Only techs that mainData knows are given here; other rewards are passed over.
            if (reward.rewardType != SimpleRewardType.Tech || mainData.getTechData(reward.rewardId) is not { } tech)
                continue;

            hero.addTech(tech);
            hero.textObject.addText("addTech", LocalizedUtils.StringForKey(option?.desc), ToldFor, page: "normal");
        }

        goOn();
    }
}
